using System.Numerics;

namespace Zorpa;

// The bubbles of a cell. The one on top is seen and hit; those below wait.
public partial class Cell
{
    private readonly Stack<Bubble> _bubbles = new();

    /// <summary>The uppermost bubble. Writing lays one on top, and matches are looked for from here.</summary>
    public Bubble? Bubble
    {
        get => _bubbles.TryPeek(out var top) ? top : null;
        set
        {
            if (!value.Exists() || HasBubble(value)) return;
            Bubble?.OnAttach(value, this);
            Game.Grid.ChangedCellList.Add(this);
            PushBubble(value);
        }
    }

    public Bubble? BaseBubble => Bubble;

    /// <summary>Of an empty cell, too, this is Normal.</summary>
    public BubbleType BubbleType => Bubble?.BubbleType ?? BubbleType.Normal;

    /// <summary>The bubble that gives the cell its colour.</summary>
    public Bubble? BaseTypeBubble
    {
        get
        {
            foreach (var bubble in _bubbles)
            {
                if (bubble.IsBaseBubbleType) return bubble;
            }
            return null;
        }
    }

    /// <summary>What lies here now, from the top down.</summary>
    public List<RestoreBubbleInfo> AllBubbleInfos => [.. _bubbles.Select(bubble => new RestoreBubbleInfo(bubble.BubbleType, bubble.Life, bubble.ID, bubble.Value))];

    public bool HasBubble() => _bubbles.Count > 0;

    public bool HasBubble(BubbleType type)
    {
        foreach (var bubble in _bubbles)
        {
            if (bubble.BubbleType == type) return true;
        }
        return false;
    }

    public bool HasBubble(Bubble bubble) => _bubbles.Contains(bubble);

    public Bubble? FindNormalBubble()
    {
        foreach (var bubble in _bubbles)
        {
            if (bubble.ID is not null && bubble.BubbleType == BubbleType.Normal) return bubble;
        }
        return null;
    }

    /// <summary>From the top down.</summary>
    public List<Bubble> GetBubbles() => [.. _bubbles];

    /// <summary>
    /// Lays a bubble on top. A plain one takes the place of another that gives the cell its colour; that one leaves
    /// without counting for the goals.
    /// </summary>
    public void PushBubble(Bubble? bubble)
    {
        if (!bubble.Exists() || HasBubble(bubble)) return;
        if (Bubble is { IsBaseBubbleType: true } && bubble is { IsBaseBubbleType: true, IsPreserveBubble: false })
        {
            var replaced = _bubbles.Pop();
            // Who shot at this cell may have taken the old bubble off the board already, and another cell may use it again.
            if (replaced.ParentCell == this) replaced.RemoveSelfWithoutMissionUpdate(0);
        }
        _bubbles.Push(bubble);
        bubble.ParentCell = this;
        UpdateBubblePosition();
        if (bubble.IsBaseBubbleType) BubbleID = bubble.ID;
    }

    /// <summary>It belongs here from now on, but is still seen where it was.</summary>
    public void PushAndAttachBubble(Bubble bubble)
    {
        _bubbles.Push(bubble);
        bubble.ParentCell = this;
        bubble.Attach(Object);
    }

    public void PushBubbleWithoutUpdatePosition(Bubble bubble)
    {
        PushAndAttachBubble(bubble);
        UpdateBubbleColor();
        Game.Grid.ChangedCellList.Add(this);
    }

    /// <summary>The first one ends up lowest.</summary>
    public void PushBubbleListWithoutUpdatePosition(List<Bubble> bubbles)
    {
        foreach (var bubble in bubbles) PushAndAttachBubble(bubble);
        UpdateBubbleColor();
        Game.Grid.ChangedCellList.Add(this);
    }

    /// <summary>For a bomb that was shot at while time stood still, and waits below that ball: it is hit only now.</summary>
    public void SetOffCoveredBomb()
    {
        if (GetBubbles() is not [{ BubbleType: BubbleType.Normal } ball, var bomb, ..] || !bomb.IsSpecialBomb()) return;
        _bubbles.Pop();
        Bubble = ball;
    }

    /// <summary>The uppermost bubble comes straight from where it is seen.</summary>
    public void BringBubble(float seconds)
    {
        if (Bubble is not { } bubble) return;
        bubble.Raise(seconds);
        Move.MoveLinear(new MoveInfo(bubble.Object, Transform.Position, seconds));
    }

    public void UpdateBubblePosition()
    {
        foreach (var bubble in _bubbles) Place(bubble);
    }

    /// <summary>Puts a bubble that this builder made above those that still wait here.</summary>
    public void AdjustBubblePos(Bubble bubble) =>
        bubble.Transform.Position = Transform.Position + Vector3.UnitY * (_reservedBubbleQueue.Count - 1);

    private void Place(Bubble bubble)
    {
        bubble.Attach(Object);
        bubble.Transform.LocalPosition = Vector3.Zero;
    }
}
