/*
 * Plays stages without a window and turns the outcome into an exit code. Run reads the options,
 * and Names spreads the first word into stage names. Each stage then goes to Tell, for the one
 * game of a given seed, or to Try, for a report over many games. Both get their agent from
 * AgentFor, except that learning without a seed goes through StageReport.Learn. The exit code is 0
 * only when each stage came back sound.
 */
namespace Zorpa;

/// <summary>Plays stages by itself, undrawn and on all cores, and tells how hard they are.</summary>
internal sealed class AutoPlayCommand : ICommand
{
    public string Help => """
        autoplay STAGES [--runs 100 | --seed N] [--character NAME] [--player casual|learning|learned]
          Plays main stages (5, or 3-17), those of events (extra/1-15, gostop/1-7, limit/1-12) or any other drawing
          (showroom/board) without pictures, somewhat like a person, and tells how often they were won, and how long a wave
          takes from the shot until the next one. It fails when a stage was never won or a game went wrong.
          Nobody casts a skill, so that the numbers tell how hard the stage itself is. With --character istel_skater that visitor
          plays, as it is when a player has just won it, and casts its skill as soon as it can.
          With a seed it plays that one game and tells each shot. Games that went wrong, and those with a seed, are kept
          in replays/, each as a file that anybody can watch with "play --replay".
          With --player learning an agent plays that keeps what each game teaches it, in Assets/Test/ClearFactors/; a hundred
          games are a beginning. With --player learned it plays with what it knows by then, and learns nothing more.
        """;

    public Task<int> Run(string[] words)
    {
        if (words is not [var stages, .. var rest]) throw new UsageException($"Write it like this: zorpa {Help}");
        var runs = 100;
        int? seed = null;
        var player = "casual";
        string? visitor = null;
        foreach (var option in Option.Read(rest))
        {
            switch (option.Name)
            {
                // Count lets 0 through but no negative number, so "--runs 0" plays one game.
                case "runs": runs = Math.Max(option.Count, 1); break;
                case "seed": seed = option.Count; break;
                case "player": player = option.OneOf("casual", "learning", "learned"); break;
                case "character": visitor = option.Value; break;
                default: throw option.Unknown;
            }
        }
        var isSound = true;
        // The right side of &= is evaluated even when isSound is already false, so one unsound
        // stage doesn't keep the later ones from being played. With a seed, the number of runs
        // plays no part.
        foreach (var stage in Names(stages)) isSound &= seed is { } game ? Tell(stage, game, player, visitor) : Try(stage, runs, player, visitor);
        return Task.FromResult(isSound ? 0 : 1);
    }

    private static bool Try(string stage, int runs, string player, string? visitor)
    {
        var report = player == "learning"
            ? StageReport.Learn(Beginning.Settings, stage, runs, visitor)
            : StageReport.Make(Beginning.Settings, stage, runs, AgentFor(player, stage), visitor);
        Console.WriteLine(report);
        return report.IsSound;
    }

    /// <summary>
    /// Null, for "casual", hands over no agent of its own. The "learning" case serves Tell alone,
    /// because Try takes another way before it gets here.
    /// </summary>
    private static Func<Agent>? AgentFor(string player, string stage) => player switch
    {
        "learning" => () => new LearningAgent(AutoGame.ResultsOf(stage)),
        "learned" => () => new PlayingAgent(AutoGame.ResultsOf(stage)),
        _ => null,
    };

    private static bool Tell(string stage, int seed, string player, string? visitor)
    {
        using var trial = new StageTrial(Beginning.Settings, stage, seed, AgentFor(player, stage), visitor);
        trial.Shooting += shot => Console.WriteLine(
            $"{Game.Shooter.GetRemainTurn(),2} balls, {Game.StageClear.GetMissionRemainCount(),3} to go: {shot.BubbleID?.BubbleIdStr} at {shot.Cell!.Pos3} pops {shot.Count}");
        trial.Casting += () => Console.WriteLine($"{visitor} casts its skill");
        var game = trial.Play();
        Console.WriteLine(game.Fault ?? (game.IsWon ? $"Won with {game.BallsLeft} balls left" : "Lost"));
        if (trial.KeepReplay() is { } replay) Console.WriteLine($"Watch it: zorpa play --replay {replay}");
        // A lost game still counts as sound here; only a fault makes the exit code 1.
        return game.Fault is null;
    }

    /// <summary>A number without a folder is a main stage.</summary>
    internal static IEnumerable<string> Names(string words)
    {
        var slash = words.LastIndexOf('/');
        var folder = slash < 0 ? "main" : words[..slash];
        var ends = words[(slash + 1)..].Split('-');
        // "extra/1-15" gives the folder "extra" and the ends 1 and 15, so 15 names from extra/1 to
        // extra/15. A lone "5" is both first and last and becomes main/5.
        if (ends.Length <= 2 && int.TryParse(ends[0], out var first) && int.TryParse(ends[^1], out var last) && first <= last)
            return Enumerable.Range(first, last - first + 1).Select(number => $"{folder}/{number}");
        // What isn't a range passes unchanged as the name of a drawing if it has a folder. Without
        // one, as in "17-3", it throws before any game is played.
        return slash > 0
            ? [words]
            : throw new UsageException($"\"{words}\" is no stage; write 5, 3-17, extra/1-15, or the name of a drawing such as showroom/board.");
    }
}
