namespace Zorpa;

/// <summary>A chosen cell, and the bubble that was hit there, if any. Without one a leaf can feel the hit.</summary>
public sealed record RemoveData(Cell TargetCell, Bubble? PoppedBubble, bool IsLeafHit = false)
{
    /// <summary>When it was chosen. The hit takes effect before all cells are shown.</summary>
    public short Life { get; } = PoppedBubble?.Life ?? 0;

    public BubbleType CurrentType => (PoppedBubble ?? TargetCell.Bubble)?.BubbleType ?? BubbleType.Normal;
}
