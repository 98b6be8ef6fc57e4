namespace Zorpa;

/// <summary>How one game of a stage went.</summary>
/// <param name="Waves">For each shot but the last one, the seconds until the next one could follow.</param>
/// <param name="Fault">What went wrong, and ended the game; null in a sound one.</param>
/// <param name="Replay">Where a file of the game lies, if one was kept.</param>
public sealed record PlayedGame(
    int Seed, bool IsWon, int BallsLeft, int Turns, int LongestCombo, IReadOnlyList<double> Waves, string? Fault = null, string? Replay = null);
