namespace Zorpa;

/// <summary>Beside the popup of a stage: what Gavri's oven adds to it.</summary>
[Bundleable("Home_BtnGavriOven")]
[Later("what is in the oven, and how long it stays hot")]
public class GavriOvenEntryEventButton : BaseUI
{
    /// <summary>Whoever begins a stage again gets nothing from it.</summary>
    public void SetEmpty() { }
}
