using System.Collections.Concurrent;

namespace Zorpa;

/// <summary>Plays stages by itself, undrawn and on all cores, and tells how hard they are.</summary>
internal sealed class AutoPlayCommand : ICommand
{
    public string Help => """
        autoplay STAGES [--runs 100] [--seed N]
          Plays main stages (5, or 3-17) or another drawing (showroom/board) many times without pictures, somewhat like a person,
          and tells how often they were won. It fails when a stage was never won or a game went wrong.
          With a seed it plays that one game and tells each shot.
        """;

    public Task<int> Run(string[] words)
    {
        if (words is not [var stages, .. var rest]) throw new UsageException($"Write it like this: zorpa {Help}");
        var runs = 100;
        int? seed = null;
        foreach (var option in Option.Read(rest))
        {
            switch (option.Name)
            {
                case "runs": runs = option.Count; break;
                case "seed": seed = option.Count; break;
                default: throw option.Unknown;
            }
        }
        var isSound = true;
        foreach (var stage in Names(stages)) isSound &= seed is { } one ? Tell(stage, one) : Try(stage, runs);
        return Task.FromResult(isSound ? 0 : 1);
    }

    private static bool Try(string stage, int runs)
    {
        var games = new ConcurrentBag<PlayedGame>();
        Parallel.For(1, runs + 1, seed =>
        {
            using var trial = new StageTrial(Beginning.Settings, stage, seed);
            games.Add(trial.Play());
        });
        var won = games.Where(game => game.Ending == GameEnding.Won).ToList();
        Console.WriteLine(
            $"{stage,-8} won {100.0 * won.Count / runs,3:0} %  balls left {won.Select(game => game.BallsLeft).DefaultIfEmpty().Average(),4:0.0}"
            + $"  turns {games.Average(game => game.Turns),4:0.0}  longest combo {games.Max(game => game.LongestCombo),2}"
            + $"  longest wave {games.Max(game => game.LongestWave),4:0.0} s");
        var faults = games.Where(game => game.Fault is not null).OrderBy(game => game.Seed).ToList();
        foreach (var game in faults) Console.WriteLine($"     seed {game.Seed}: {game.Fault}");
        return won.Count > 0 && faults.Count == 0;
    }

    private static bool Tell(string stage, int seed)
    {
        using var trial = new StageTrial(Beginning.Settings, stage, seed);
        trial.Shooting += shot => Console.WriteLine($"{shot.Cell!.Pos3} {shot.BubbleID?.BubbleIdStr} pops {shot.Count}, {Game.Shooter.GetRemainTurn()} balls, {Game.StageClear.GetMissionRemainCount()} to go");
        var game = trial.Play();
        Console.WriteLine(game);
        return game.Fault is null;
    }

    private static IEnumerable<string> Names(string words)
    {
        if (words.Contains('/')) return [words];
        var ends = words.Split('-');
        var (first, last) = (new Option("stages", ends[0]).Count, new Option("stages", ends[^1]).Count);
        if (ends.Length > 2 || first > last) throw new UsageException($"\"{words}\" is no stage and no range such as 3-17.");
        return Enumerable.Range(first, last - first + 1).Select(number => $"main/{number}");
    }
}
