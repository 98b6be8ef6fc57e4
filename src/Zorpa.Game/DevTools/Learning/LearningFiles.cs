using System.Text.Json;

namespace Zorpa;

/// <summary>What the games of one stage have taught, in a folder of its own: a file for each game that isn't learned yet, and the policy.</summary>
internal sealed class LearningFiles(Folder folder)
{
    private const string PolicyFile = "policy.pol";

    private static readonly JsonSerializerOptions Form = new() { WriteIndented = true };

    /// <summary>A new one when there is none that can be read.</summary>
    public Policy LoadPolicy() => Read<Policy>(PolicyFile) ?? new Policy();

    public void Save(PlayResult game)
    {
        game.TotalReward = game.Results.Sum(result => result.Reward);
        Write($"{Host.Current.Clock.UtcNow.ToLocalTime():yyyy-MM-dd-HH-mm-ss-fffffff}.json", game);
    }

    /// <summary>Takes over what the waiting games have taught. They go only when the policy is safe.</summary>
    public void Learn(Policy policy)
    {
        if (!Directory.Exists(folder.Location)) return;
        var games = Directory.GetFiles(folder.Location, "*.json").Select(Path.GetFileName).OfType<string>().Order(StringComparer.Ordinal).ToList();
        if (games is []) return;
        var states = games.Select(Read<PlayResult>).OfType<PlayResult>().SelectMany(game => game.Results)
            .GroupBy(result => Policy.ToKeyString(result.State));
        foreach (var state in states)
        {
            var rate = 1f / state.Count();
            foreach (var turn in state) policy.AddLearningResult(state.Key, turn.Action, turn.Reward, rate, turn.Pos3);
        }
        Write(PolicyFile, policy);
        games.ForEach(folder.Delete);
    }

    private void Write(string name, object content) => folder.Write(name, JsonSerializer.SerializeToUtf8Bytes(content, Form));

    private T? Read<T>(string name) where T : class
    {
        try
        {
            return folder.Read(name) is { } file ? JsonSerializer.Deserialize<T>(file, Form) : null;
        }
        catch (JsonException error)
        {
            Host.Current.Log.Warning(null, $"{folder.Find(name)} can't be read: {error.Message}");
            return null;
        }
    }
}
