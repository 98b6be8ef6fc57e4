namespace PB.Friend;

/// <summary>How much of the friend ranking has arrived, and which page follows at either end. A new list starts a new one.</summary>
public sealed class RankingPages
{
    private const int Step = 20;

    private bool _started;

    /// <summary>The place of the first entry held, from 0.</summary>
    public int First { get; private set; }

    /// <summary>One past the last entry held.</summary>
    public int Last { get; private set; }

    public int Total { get; private set; }

    public (int Offset, int Count) Above => (Math.Max(First - Step, 0), Step);

    public (int Offset, int Count) Below => (Last, Step);

    /// <summary>The first page, with the player in its middle.</summary>
    public static (int Offset, int Count) Around(int ownRank) => (Math.Max(ownRank - 40, 0), 80);

    public void Add(PBGetUsersRankListResponse page)
    {
        First = _started ? Math.Min(First, page.Offset) : page.Offset;
        Last = Math.Max(Last, page.Offset + page.Count);
        Total = page.Total;
        _started = true;
    }
}
