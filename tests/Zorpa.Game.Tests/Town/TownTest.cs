namespace Zorpa.Tests;

/// <summary>The real town of a player without a server, seen at once.</summary>
public abstract class TownTest : GameTest
{
    /// <param name="decos">What the player has placed, besides the landmarks.</param>
    protected void Open(int wonStages = SampleTown.UsualStages, params string[] decos) => SampleTown.Open(Host, wonStages, decos);
}
