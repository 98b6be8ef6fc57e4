namespace Zorpa;

public enum GameEnding
{
    /// <summary>The game came to no end, which no game may do.</summary>
    None,
    Won,
    Lost,
}
