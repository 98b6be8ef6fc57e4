namespace Zorpa;

/// <summary>Pops light the marks of a bingo that lie below their bubbles.</summary>
public class BingoPopManager : PopManager
{
    /// <summary>
    /// Whether a pop lights all its marks. A rainbow does. What a bomb takes along lights none, and neither does a match that
    /// touches one that is lit already: those refuse.
    /// </summary>
    public static bool CheckBingoPop(BubblePopInfo info)
    {
        if (info.PopType == PopType.Rainbow) return true;
        if (info.AffectedType.IsSpecialBomb()) return false;
        var lit = MarksBelow(info.AllBubbles).FindAll(mark => mark.IsActive);
        foreach (var mark in lit) mark.PlayImpossible();
        return lit.Count == 0;
    }

    public static void BingoPop(IEnumerable<Bubble> bubbles, float delay)
    {
        if (MarksBelow(bubbles) is not { Count: > 0 } marks) return;
        Util.DelayedAction(() => marks.ForEach(mark => mark.ActiveBingo()), delay);
    }

    /// <summary>Each bubble looks at the whole pop again; a mark that is lit already stays as it is.</summary>
    protected override float DoPopByPopTypeAndCaculateMoveTime(BubblePopInfo info, Bubble bubble, float delay)
    {
        var (bubbles, lighting) = (info.AllBubbles, info.PopList!.Max(part => part.DelayTime));
        // A bomb lights the mark that it lies on, whatever set it off.
        BingoPop(bubbles.Where(popped => popped.IsSpecialBomb()), lighting);
        if (CheckBingoPop(info)) BingoPop(bubbles, lighting);
        return base.DoPopByPopTypeAndCaculateMoveTime(info, bubble, delay);
    }

    private static List<BingoCell> MarksBelow(IEnumerable<Bubble> bubbles) =>
        [.. bubbles.Select(bubble => bubble.ParentCell?.GetBingoCell()).OfType<BingoCell>()];
}
