/*
 * Tallies lie in one Counts object that the host hands out, and the properties read and write
 * through it. NeuronPlayingGameManager reports how a game ended: a win raises WinCount and passes
 * its balls to AddResult, a loss raises only LoseCount. PostGameEnd then raises RepeatCount. After
 * a stage's last game the report has to be written before EndTestSession drops the counts.
 */
using System.Globalization;

namespace Zorpa;

/// <summary>
/// Counts the games of a test stage: how many were won, and with how many balls. It outlives the scene, which is loaded
/// again for each game.
/// </summary>
public static class AutoStatistic
{
    private static Counts Current => Host.Current.Service<Counts>();

    public static int WinCount { get => Current.Wins; set => Current.Wins = value; }
    public static int LoseCount { get => Current.Losses; set => Current.Losses = value; }

    /// <summary>Games played.</summary>
    public static int RepeatCount { get => Current.Games; set => Current.Games = value; }

    public static int MaxBallUse { get => Current.MostBalls; set => Current.MostBalls = value; }
    public static int MinBallUse { get => Current.FewestBalls; set => Current.FewestBalls = value; }

    private static List<int> Results => Current.Results;

    public static void AddResult(int useBallCount)
    {
        // Two zeros mean that nothing is recorded yet. A first result of 9 sets both bounds to 9,
        // else the minimum would stay 0; a 12 after it moves only the maximum.
        var isFirst = MaxBallUse == 0 && MinBallUse == 0;
        MaxBallUse = isFirst ? useBallCount : Math.Max(MaxBallUse, useBallCount);
        MinBallUse = isFirst ? useBallCount : Math.Min(MinBallUse, useBallCount);
        Results.Add(useBallCount);
    }

    public static float GetAverageUseBallCount() => Results.Count == 0 ? 0 : (float)Results.Average();

    public static float GetStandardDeviationUseBallCount()
    {
        // Average throws on an empty list, as after a stage without a win.
        if (Results.Count == 0) return 0;
        var average = Results.Average();
        // Divides by the number of results, not by one less: 8 and 12 balls average 10, so the
        // deviation is 2.
        return (float)Math.Sqrt(Results.Average(balls => (balls - average) * (balls - average)));
    }

    /// <summary>The next test stage begins with nothing counted.</summary>
    public static void EndTestSession() => Host.Current.Forget<Counts>();

    /// <summary>
    /// Whole-number division cuts the rate off: 2 wins in 3 games show 66%. The ball average covers
    /// won games only.
    /// </summary>
    public static string ToClearResult() => string.Create(CultureInfo.InvariantCulture,
        $"Win:{WinCount} Lose:{LoseCount}\nClear Rate: {(RepeatCount == 0 ? 0 : WinCount * 100 / RepeatCount)}%\nAverage UseBallCount: {GetAverageUseBallCount()}");

    public static string ToStatisticResult() => string.Create(CultureInfo.InvariantCulture,
        $"Test Count:{RepeatCount}\n\nAve Ball Usages:{GetAverageUseBallCount()}\nDeviation: {GetStandardDeviationUseBallCount()}\nMin: {MinBallUse} Max:{MaxBallUse}\n");

    private sealed class Counts
    {
        public int Wins { get; set; }
        public int Losses { get; set; }
        public int Games { get; set; }
        public int MostBalls { get; set; }
        public int FewestBalls { get; set; }
        public List<int> Results { get; } = [];
    }
}
