namespace Zorpa;

// Hits, and other ways by which bubbles leave their cell.
public partial class Cell
{
    /// <summary>Hits wear it down; it isn't only there to be looked at.</summary>
    public bool IsPickable() => Bubble is { IsUnPickable: false, IsUnAffectable: false };

    /// <summary>It has taken as many hits as it has lives.</summary>
    public bool IsRemovable() => Bubble is { } top && top.PickCount >= top.Life;

    /// <summary>One hit. The bubble that took it comes back, and has left the cell if that was its last life.</summary>
    public Bubble? PickBubble()
    {
        if (Bubble is not { IsUnAffectable: false } top) return null;
        if (top.IsUnPickable) return top;

        top.PickCount++;
        if (!IsRemovable()) return top;
        _bubbles.Pop();
        BubbleID = null;
        foreach (var bubble in _bubbles)
        {
            if (bubble.ID is null || !bubble.IsBaseBubbleType) continue;
            BubbleID = bubble.ID;
            break;
        }
        return top;
    }

    /// <summary>Takes the top bubble off, however many lives it has.</summary>
    public Bubble? PickBubbleIgnorePickable() => _bubbles.TryPop(out var top) ? top : null;

    public Bubble? PickBubbleIfBaseBubble() => Bubble is { IsBaseBubbleType: true } ? _bubbles.Pop() : null;

    /// <summary>From the bottom up.</summary>
    public List<Bubble> PickAllBubbles()
    {
        var bubbles = GetBubbles();
        bubbles.Reverse();
        _bubbles.Clear();
        return bubbles;
    }
}
