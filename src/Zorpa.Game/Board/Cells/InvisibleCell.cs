namespace Zorpa;

/// <summary>A hole in the board, which bubbles don't flow through.</summary>
public class InvisibleCell : Cell
{
    public override bool CanBringBubbleFromOthers() => false;

    public override bool IsEnablePath() => false;

    public override bool IsAttachable() => false;

    /// <summary>Only under a path-walker, and under the boss.</summary>
    public override bool IsBurnPlayable() =>
        Bubble is { BubbleType: BubbleType.PackMan } || TopObject is { Type: OnCellObjectType.Boss };
}
