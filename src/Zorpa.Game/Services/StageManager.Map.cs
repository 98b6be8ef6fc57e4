using System.Text.Json;
using PB.Stage;

namespace Zorpa;

// The stage's map. The device keeps each one, so that the server sends it only when it has changed.
public static partial class StageManager
{
    /// <summary>Calls once, with null when there is no map that can be played.</summary>
    public static void RequestMapRawData(Action<QuentaStage?>? callback)
    {
        var path = ServerAPI.STAGE_RAWDATA;
        var copy = Server.GetLocalRequest<PBGetStageResponse>(path);
        var map = ReadMap(copy?.MapRawData);
        if (!Server.IsLoginSuccess)
        {
            callback?.Invoke(map);
            return;
        }
        // A copy that can't be read is as good as none.
        var request = PBGetStageRequest.For(map is null ? null : copy);
        var isNew = false;
        Server.RequestWithSaveCondition<PBGetStageResponse>(path, request, OnSuccess, _ => callback?.Invoke(null), _ => isNew);

        void OnSuccess(PBGetStageResponse reply)
        {
            if (reply.MapRawData != "")
            {
                map = ReadMap(reply.MapRawData);
                isNew = map is not null;
            }
            callback?.Invoke(map);
        }
    }

    private static QuentaStage? ReadMap(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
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
