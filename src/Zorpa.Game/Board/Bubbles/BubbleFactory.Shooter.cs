namespace Zorpa;

// What the player gets to shoot: a shuffled bag with equally many of all colours, and chance when it is empty.
public partial class BubbleFactory
{
    /// <summary>Of more balls than anybody shoots, the others are left to chance.</summary>
    private const int LargestBag = 1000;

    private readonly Stack<BubbleID> _reservedHash = [];
    private readonly List<BubbleID> _lastMadeBubbles = [];
    private int _forceReservedCount;

    /// <summary>So many bubbles of one colour can come in a row.</summary>
    protected int MAX_SAME_COUNT { get; set; } = 3;

    /// <summary>Fills the bag. For the stage builder, when the board is full.</summary>
    public virtual void BuildReservedQueue()
    {
        _reservedHash.Clear();
        var count = MaxType == 0 ? 0 : Math.Min(Game.StageBalanceInfo.StageBalance.BallCount, LargestBag) / MaxType;
        List<BubbleID> bag = [.. GetAllBubbleHashs().SelectMany(color => Enumerable.Repeat(color, count))];
        ShuffleBag(bag);
        foreach (var color in bag) _reservedHash.Push(color);
    }

    /// <summary>The next bubble to shoot. What the stage itself has chosen comes as it was chosen.</summary>
    public Bubble BuildReservedBubble()
    {
        var bubble = !HasReservedShootBubble() && RepeatedColor() is { } repeated
            ? BuildRandomBubbleExcept([repeated])
            : BuildNormalBubble(NextColor());
        _lastMadeBubbles.Add(bubble.ID!);
        return bubble;
    }

    /// <summary>The stage chooses this colour. It comes before all that was chosen earlier.</summary>
    public void ForceReserveShootBubbleType(int index)
    {
        if (IndexToBubbleHash(index) is not { } color) return;
        _reservedHash.Push(color);
        _forceReservedCount++;
    }

    /// <summary>Chooses the next colour, unless the stage itself has done so.</summary>
    public void ReserveShootBubbleBy(BubbleID reserveHash)
    {
        if (!HasReservedShootBubble()) _reservedHash.Push(reserveHash);
    }

    /// <summary>Whether colours that the stage has chosen are still to come.</summary>
    public bool HasReservedShootBubble() => _forceReservedCount > 0;

    protected virtual void ShuffleBag(List<BubbleID> bag) => bag.Shuffle();

    private BubbleID NextColor()
    {
        if (!_reservedHash.TryPop(out var color)) return GetRandBubbleID();
        _forceReservedCount = Math.Max(_forceReservedCount - 1, 0);
        return color;
    }

    /// <summary>The colour of the last bubbles, when all were the same and that is enough of it.</summary>
    private BubbleID? RepeatedColor()
    {
        if (_lastMadeBubbles.Count < MAX_SAME_COUNT) return null;
        var last = _lastMadeBubbles[^1];
        for (var i = 2; i <= MAX_SAME_COUNT; i++)
        {
            if (_lastMadeBubbles[^i] != last) return null;
        }
        return last;
    }
}
