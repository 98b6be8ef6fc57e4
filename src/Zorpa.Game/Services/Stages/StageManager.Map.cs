using System.Text.Json;
using PB.Stage;

namespace Zorpa;

// The stage's map. The device keeps each one, so that the server sends it only when it has changed.
public static partial class StageManager
{
    /// <summary>Several times what the largest board in many grids takes. Building much more would never end for the player.</summary>
    private const int LongestMap = 1 << 20;

    /// <summary>
    /// Calls once, with null when there is no map that can be played. Who asks for a map that is under way gets that one.
    /// </summary>
    public static void RequestMapRawData(Action<QuentaStage?>? callback)
    {
        var (path, waiting) = (ServerAPI.STAGE_RAWDATA, Current.MapCallbacks);
        var address = path.ToString();
        if (Server.IsUnderWay(path))
        {
            waiting[address] += callback;
            return;
        }
        // A request that was stopped told nobody.
        waiting[address] = callback;
        var copy = Server.GetLocalRequest<PBGetStageResponse>(path);
        var map = ReadMap(copy?.MapRawData);
        if (!Server.IsLoginSuccess)
        {
            Answer(map);
            return;
        }
        // A copy that can't be read is as good as none.
        var request = PBGetStageRequest.For(map is null ? null : copy);
        var isNew = false;
        Server.RequestWithSaveCondition<PBGetStageResponse>(path, request, OnSuccess, _ => Answer(null), _ => isNew);

        void OnSuccess(PBGetStageResponse reply)
        {
            if (reply.MapRawData != "")
            {
                map = ReadMap(reply.MapRawData);
                isNew = map is not null;
            }
            Answer(map);
        }

        void Answer(QuentaStage? answer)
        {
            if (waiting.Remove(address, out var callbacks)) callbacks?.Invoke(answer);
        }
    }

    private static QuentaStage? ReadMap(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
            if (text.Length > LongestMap) throw new InvalidDataException($"It is {text.Length} characters long, and {LongestMap} are enough for any.");
            var map = PBParser.ToQuentaStage(text);
            map.Check();
            return map;
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            Debug.LogError($"{GetStageApi()} has no map that can be played", error.Message);
            return null;
        }
    }
}
