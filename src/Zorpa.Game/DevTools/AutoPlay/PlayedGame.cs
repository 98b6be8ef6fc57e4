namespace Zorpa;

/// <summary>How one game of a stage went.</summary>
/// <param name="LongestWave">The most seconds from a shot until the next one could follow.</param>
/// <param name="Fault">What went wrong; null in a sound game.</param>
public sealed record PlayedGame(
    int Seed, GameEnding Ending, int BallsLeft, int Turns, int LongestCombo, double LongestWave, string? Fault);
