namespace PB.Friend;

/// <summary>How much of the friend ranking has arrived, and which page comes next. A new list starts a new one.</summary>
public sealed class FriendRanking
{
    private const int Step = 20;

    /// <summary>The places from here, counted from 0, have arrived.</summary>
    public int First { get; private set; }

    /// <summary>The first place after them; 0 while nothing has arrived.</summary>
    public int Last { get; private set; }

    /// <summary>The length of the whole ranking, the player included.</summary>
    public int Total { get; private set; }

    /// <summary>Null when the best are here.</summary>
    public (int Offset, int Count)? Above => First > 0 ? (Math.Max(First - Step, 0), Step) : null;

    /// <summary>Null when the last ones are here.</summary>
    public (int Offset, int Count)? Below => Last < Total ? (Last, Step) : null;

    /// <summary>The first page, with the player in its middle.</summary>
    public static (int Offset, int Count) Around(int ownRank) => (Math.Max(ownRank - 40, 0), 80);

    /// <summary>What somebody needs soon who looks at that rank; null for nothing.</summary>
    public (int Offset, int Count)? Near(int rank) =>
        rank - First < Step && Above is { } above ? above : Last - rank < Step ? Below : null;

    public void Add(PBGetUsersRankListResponse page)
    {
        First = Last == 0 ? page.Offset : Math.Min(First, page.Offset);
        Last = Math.Max(Last, page.Offset + page.Count);
        Total = page.Total;
    }
}
