namespace Zorpa;

// The colour that counts for matches. It follows pushes, hits and refreshes, nothing else: a bubble on its way out
// still gives the cell its colour.
public partial class Cell
{
    /// <summary>The colour that counts for matches: that of the uppermost bubble that gives one.</summary>
    public BubbleID? BubbleID { get; set; }

    public void UpdateBubbleColor()
    {
        if (BaseTypeBubble is { } bubble) BubbleID = bubble.ID;
    }

    /// <summary>Another colour in the place of the plain bubble or of the one in a lock. The cell learns of it with the next refresh.</summary>
    public void SwitchColor(BubbleID identity)
    {
        if (BaseTypeBubble is LockBubble locked)
        {
            locked.Hold(identity);
            return;
        }
        var old = FindNormalBubble();
        if (!old.Exists()) return;
        var bubbles = PickAllBubbles();
        var switched = Game.BubbleFactory.BuildBubble(identity, BubbleType.Normal, null);
        switched.ParentCell = this;
        Place(switched);
        // It may be on its way here.
        switched.Transform.Position = old.Transform.Position;
        // Nobody popped it, so it counts for no goal.
        old.RemoveSelfWithoutMissionUpdate(0);
        bubbles[bubbles.IndexOf(old)] = switched;
        foreach (var bubble in bubbles) _bubbles.Push(bubble);
    }
}
