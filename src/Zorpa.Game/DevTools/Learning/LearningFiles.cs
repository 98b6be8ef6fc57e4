using System.Globalization;
using System.Text.Json;

namespace Zorpa;

/// <summary>What the games of one stage have taught, in a folder of its own: a file for each game that isn't learned yet, and the policy.</summary>
internal sealed class LearningFiles(Folder folder)
{
    private const string PolicyFile = "policy.pol";

    private static readonly JsonSerializerOptions Form = new()
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        TypeInfoResolver = GameJson.Default,
    };

    /// <summary>A new one when there is none that can be read.</summary>
    public Policy LoadPolicy() => Read<Policy>(PolicyFile) ?? new Policy();

    /// <summary>Games that end in the same moment don't take each other's place.</summary>
    public void Save(PlayResult game)
    {
        game.TotalReward = game.Results.Sum(result => result.Reward);
        var now = Host.Current.Clock.UtcNow.ToLocalTime().ToString("yyyy-MM-dd-HH-mm-ss", CultureInfo.InvariantCulture);
        Write($"{now}-{Guid.NewGuid():N}.json", game);
    }

    /// <summary>Takes over what the waiting games have taught. They go only when the policy is safe; what is no game stays.</summary>
    public void Learn(Policy policy)
    {
        if (!Directory.Exists(folder.Location)) return;
        var games = new Dictionary<string, PlayResult>();
        foreach (var name in Directory.GetFiles(folder.Location, "*.json").Order(StringComparer.Ordinal).Select(file => Path.GetFileName(file)!))
            if (Read<PlayResult>(name) is { } game) games.Add(name, game);
        if (games.Count == 0) return;
        foreach (var state in games.Values.SelectMany(game => game.Results).GroupBy(result => Policy.ToKeyString(result.State)))
        {
            var rate = 1f / state.Count();
            foreach (var turn in state) policy.AddLearningResult(state.Key, turn.Action, turn.Reward, rate, turn.Pos3);
        }
        Write(PolicyFile, policy);
        foreach (var name in games.Keys) folder.Delete(name);
    }

    private void Write(string name, object content) =>
        folder.Write(name, JsonSerializer.SerializeToUtf8Bytes(content, Form.GetTypeInfo(content.GetType())));

    private T? Read<T>(string name) where T : class
    {
        try
        {
            return folder.Read(name) is { } file ? JsonSerializer.Deserialize(file, Form.Of<T>()) : null;
        }
        catch (JsonException error)
        {
            Host.Current.Log.Warning(null, $"{folder.Find(name)} can't be read: {error.Message}");
            return null;
        }
    }
}
