namespace Zorpa;

/// <summary>What many games tell of a stage.</summary>
public sealed class StageReport(string stage, IEnumerable<PlayedGame> games)
{
    private readonly List<PlayedGame> _sound = [.. games.Where(game => game.Fault is null)];
    private readonly List<PlayedGame> _faulty = [.. games.Where(game => game.Fault is not null).OrderBy(game => game.Seed)];

    /// <summary>Every game came to an end, and the stage can be won.</summary>
    public bool IsSound => _faulty.Count == 0 && _sound.Exists(game => game.IsWon);

    /// <summary>Plays on all cores, each game with a host of its own.</summary>
    /// <param name="player">Makes who plays; null for the casual player.</param>
    /// <param name="visitor">Casts its skill; null for games without skills.</param>
    public static StageReport Make(HostSettings settings, string stage, int runs, Func<Agent>? player = null, string? visitor = null)
    {
        var games = new PlayedGame[runs];
        Parallel.For(0, runs, i => games[i] = Play(settings, stage, i + 1, player, visitor));
        return new StageReport(stage, games);
    }

    /// <summary>Plays one game after the other, and each begins with what was learned before.</summary>
    public static StageReport Learn(HostSettings settings, string stage, int runs, string? visitor = null) => new(
        stage, Enumerable.Range(1, runs).Select(seed => Play(settings, stage, seed, () => new LearningAgent(AutoGame.ResultsOf(stage)), visitor)));

    private static PlayedGame Play(HostSettings settings, string stage, int seed, Func<Agent>? player, string? visitor)
    {
        using var trial = new StageTrial(settings, stage, seed, player, visitor);
        var game = trial.Play();
        return game.Fault is null ? game : game with { Replay = trial.KeepReplay() };
    }

    /// <summary>A line with all numbers, and one for each kind of fault with the seed that repeats it.</summary>
    public override string ToString() => string.Join('\n', [.. Numbers(), .. Faults()]);

    private IEnumerable<string> Numbers()
    {
        if (_sound.Count == 0) yield break;
        var won = _sound.FindAll(game => game.IsWon);
        var ballsLeft = won.Count == 0 ? "   –" : $"{won.Average(game => game.BallsLeft),4:0.0}";
        yield return $"{stage,-8} won {100f * won.Count / _sound.Count,3:0} %   balls left {ballsLeft}   turns {_sound.Average(game => game.Turns),4:0.0}"
            + $"   longest combo {_sound.Max(game => game.LongestCombo),2}{Waves()}";
    }

    /// <summary>
    /// The longest of twenty is what a typical game has once: only one wave in twenty takes longer. The very longest is that of
    /// all games.
    /// </summary>
    private string Waves()
    {
        List<double> waves = [.. _sound.SelectMany(game => game.Waves).Order()];
        return waves.Count == 0 ? "" : $"   longest of 20 waves {waves[(waves.Count - 1) * 19 / 20],4:0.0} s, of all {waves[^1],4:0.0} s";
    }

    private IEnumerable<string> Faults() => _faulty
        .GroupBy(game => game.Fault)
        .Select(games => $"{stage,-8} went wrong {games.Count()} times, first with --seed {games.First().Seed}: {games.Key}{WayTo(games.First().Replay)}");

    private static string WayTo(string? replay) => replay is null ? "" : $"\n         Watch it: zorpa play --replay {replay}";
}
