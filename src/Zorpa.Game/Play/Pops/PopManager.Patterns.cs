namespace Zorpa;

public partial class PopManager
{
    private List<BasePatternChecker> _patterns = [];

    /// <summary>The largest that fits counts.</summary>
    public void BuildPatterns() => _patterns =
    [
        new() { MatchingNum = 7, BubbleType = BubbleType.MegaBomb },
        new() { MatchingNum = 6, BubbleType = BubbleType.BigBomb },
        new() { MatchingNum = 5, BubbleType = BubbleType.LineBomb },
        new() { MatchingNum = 4, BubbleType = BubbleType.MiniBomb },
    ];

    /// <summary>The bomb that these bubbles make; Normal when they make none.</summary>
    public BubbleType FindSpecialBubbleTypeByPattern(IEnumerable<Bubble> bubbles)
    {
        var matched = bubbles.Where(bubble => bubble.IsMatchable).ToList();
        return _patterns.Find(pattern => pattern.IsPassed(matched))?.BubbleType ?? BubbleType.Normal;
    }

    /// <summary>Whether so many of the bubbles lie side by side in that direction.</summary>
    public static bool LineChecker(Pos3Direction direction, List<Bubble> bubbles, int count) => direction switch
    {
        Pos3Direction.X => LineXChecker(bubbles, count),
        Pos3Direction.Y => LineYChecker(bubbles, count),
        Pos3Direction.Z => LineZChecker(bubbles, count),
        _ => true,
    };

    public static bool LineXChecker(List<Bubble> bubbles, int count) => HasRow(bubbles, count, Pos3.Up);

    public static bool LineYChecker(List<Bubble> bubbles, int count) => HasRow(bubbles, count, Pos3.RightDown);

    public static bool LineZChecker(List<Bubble> bubbles, int count) => HasRow(bubbles, count, Pos3.LeftDown);

    private static bool HasRow(List<Bubble> bubbles, int count, Pos3 step) =>
        bubbles.Exists(first => Enumerable.Range(1, count - 1).All(i => bubbles.Exists(bubble => bubble.Pos3 == first.Pos3 + step * i)));

    /// <summary>What a match must be like to become a certain bomb.</summary>
    public class BasePatternChecker
    {
        public virtual BubbleType BubbleType { get; set; }

        /// <summary>So many bubbles at least.</summary>
        public virtual int MatchingNum { get; set; }

        /// <summary>They must lie in a row along this axis.</summary>
        public Pos3Direction Direction { get; set; } = Pos3Direction.DontCare;

        public bool IsPassed(List<Bubble> bubbles) => bubbles.Count >= MatchingNum && LineChecker(Direction, bubbles, MatchingNum);
    }
}
