/*
 * Plays whole games with a learning agent in a temporary folder and looks at what they leave
 * there. A finished game lies there as a JSON file until a later game has turned it into the
 * policy file, so the folder is what the games share. Dispose removes it after each test.
 */
using System.Text.Json;

namespace Zorpa.Tests;

public sealed class LearningTests : IDisposable
{
    private readonly Folder _folder = new(Directory.CreateTempSubdirectory("zorpa").FullName);

    private string[] Games => Directory.GetFiles(_folder.Location, "*.json");

    [Fact]
    public void What_a_game_taught_is_known_to_the_next_one()
    {
        Assert.Null(Play(seed: 1).Fault);
        var first = Assert.Single(Games);
        _folder.Write("notes.json", "no game"u8);
        // The policy can't be written where a folder lies.
        Directory.CreateDirectory(_folder.Find("policy.pol"));
        // As the policy could not be saved, the first game must stay, or what it taught would be
        // lost.
        Assert.NotNull(Play(seed: 2).Fault);
        Assert.Contains(first, Games);

        Directory.Delete(_folder.Find("policy.pol"));
        Assert.Null(Play(seed: 2).Fault);
        Assert.DoesNotContain(first, Games);
        // These two are notes.json, which the pattern finds as well, and one game.
        Assert.Equal(2, Games.Length);
        Assert.True(_folder.Has("notes.json"));
        var learned = JsonSerializer.Deserialize<Policy>(_folder.Read("policy.pol"))!;
        var (way, places) = learned.Places.First();
        Assert.NotEqual(1, learned.GetPos3Weight(way, places.First().Key));
        Assert.Contains(learned.States.Values, weights => weights.Any(weight => weight != 0));
    }

    [Fact]
    public void Who_comes_nearer_to_the_goals_is_rewarded()
    {
        // Looks for the first seed that wins; if seed 20 loses as well, the test fails.
        for (var seed = 1; !Play(seed).IsWon; seed++)
        {
            Assert.True(seed < 20, "Nobody wins.");
            // Lost games are removed so that the won one is the single file left to read.
            Array.ForEach(Games, File.Delete);
        }
        var turns = JsonSerializer.Deserialize<PlayResult>(File.ReadAllText(Assert.Single(Games)))!.Results;
        // Not each shot of a won game brings it nearer, and often not the last one.
        Assert.Contains(turns, turn => turn.Reward > 0);
    }

    public void Dispose() => Directory.Delete(_folder.Location, recursive: true);

    private PlayedGame Play(int seed)
    {
        // Each game gets a new trial and a new agent, so the folder is what carries knowledge from
        // one to the next.
        using var trial = new StageTrial(new HostSettings { Assemblies = [typeof(Game).Assembly] }, "main/3", seed, () => new LearningAgent(_folder));
        return trial.Play();
    }
}
