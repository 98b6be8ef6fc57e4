namespace Zorpa;

/// <summary>A group of bubbles within a pop, which pop one after another.</summary>
public struct BubblePopSubInfo
{
    public List<Bubble?> BubbleList;

    /// <summary>Seconds until the first one pops.</summary>
    public float DelayTime;

    /// <summary>Seconds from each to the next.</summary>
    public float DelayInterval;

    /// <summary>Cells that a bomb sweeps; they burn.</summary>
    public List<Pos3>? SpecialRegionPos3List;
}
