namespace Zorpa;

/// <summary>A chosen cell, and the bubble that was hit there. Without one, a leaf may feel the hit.</summary>
public sealed record RemoveData(Cell TargetCell, Bubble? PoppedBubble, bool IsLeafHit = false)
{
    /// <summary>What the bubble had when it was hit: not all cells are shown at once.</summary>
    public short Life { get; } = PoppedBubble?.Life ?? 0;

    public BubbleType CurrentType => (PoppedBubble ?? TargetCell.Bubble)?.BubbleType ?? BubbleType.Normal;
}
