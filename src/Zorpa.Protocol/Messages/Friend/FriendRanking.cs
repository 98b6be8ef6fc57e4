namespace PB.Friend;

/// <summary>How much of the friend ranking has arrived, and which page comes next. A new list starts a new one.</summary>
public sealed class FriendRanking
{
    private const int Step = 20;

    /// <summary>The places from here, counted from 0, have arrived.</summary>
    public int First { get; private set; } = int.MaxValue;

    /// <summary>The first place after them.</summary>
    public int Last { get; private set; }

    /// <summary>The length of the whole ranking, the player included.</summary>
    public int Total { get; private set; }

    public (int Offset, int Count) Above => (Math.Max(First - Step, 0), Step);

    public (int Offset, int Count) Below => (Last, Step);

    /// <summary>The first page, with the player in its middle.</summary>
    public static (int Offset, int Count) Around(int ownRank) => (Math.Max(ownRank - 40, 0), 80);

    public void Add(PBGetUsersRankListResponse page)
    {
        First = Math.Min(First, page.Offset);
        Last = Math.Max(Last, page.Offset + page.Count);
        Total = page.Total;
    }
}
