namespace PB.Friend;

/// <summary>The part of the friend ranking that has arrived, the player included. A new list starts a new one.</summary>
public sealed class FriendRanking
{
    private const int Step = 20;

    private readonly SortedDictionary<int, PBGetUserRankInfoResponse> _entries = [];
    private int _first = int.MaxValue;
    private int _last;
    private int _total;

    /// <summary>By rank.</summary>
    public IReadOnlyCollection<PBGetUserRankInfoResponse> Entries => _entries.Values;

    public bool HasFriends => _entries.Count > 1;

    public bool IsComplete => _entries.Count >= _total;

    /// <summary>The page before what is held.</summary>
    public (int Offset, int Count) Above => (Math.Max(_first - Step, 0), Step);

    /// <summary>The page after what is held.</summary>
    public (int Offset, int Count) Below => (_last, Step);

    /// <summary>The first page, with the player in its middle.</summary>
    public static (int Offset, int Count) Around(int ownRank) => (Math.Max(ownRank - 40, 0), 80);

    /// <summary>Pages may overlap; the newer one has the last word on a rank.</summary>
    public void Add(PBGetUsersRankListResponse page)
    {
        foreach (var entry in page.List) _entries[entry.Rank] = entry;
        _first = Math.Min(_first, page.Offset);
        _last = Math.Max(_last, page.Offset + page.Count);
        _total = page.Total;
    }

    /// <summary>The friends who can be asked for lives, those already asked today at the end.</summary>
    public IEnumerable<PBGetUserRankInfoResponse> ToAsk(int ownRank) =>
        Entries.Where(entry => entry.Rank != ownRank).OrderBy(entry => entry.IsReceived);
}
