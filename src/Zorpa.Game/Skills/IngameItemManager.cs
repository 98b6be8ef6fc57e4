namespace Zorpa;

/// <summary>The items of a stage: those taken along, and those on the bar below the board.</summary>
[Later("items")]
public class IngameItemManager : BaseActor
{
    /// <summary>The stage was started with bread from Gavri's oven.</summary>
    public bool IsGavriOvenStart => false;

    /// <summary>Of how many wins in a row.</summary>
    public int GavriOvenStartStep => 0;

    /// <summary>What the oven brings is still being shown.</summary>
    public bool WaitPauseButton => false;

    /// <summary>An item may be used now.</summary>
    public bool IsUsable => false;

    public void AddOutGameItemOnContinue(string itemId) { }

    /// <summary>A boss has won: nothing can be used any more.</summary>
    public void OnGameForceLoseImmediately() { }
}
