namespace Zorpa;

/// <summary>The counters that a bubble begins with.</summary>
public readonly record struct BubbleModelData(short Turn, short PickCount, short Life, short Value)
{
    /// <summary>The counters of a new bubble.</summary>
    public BubbleModelData() : this(0, 0, 1, 1) { }
}
