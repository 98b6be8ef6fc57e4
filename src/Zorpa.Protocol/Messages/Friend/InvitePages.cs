namespace PB.Friend;

/// <summary>The friends who don't play yet, as their pages arrive. A new list starts a new one.</summary>
public sealed class InvitePages
{
    public const int PageSize = 300;

    private readonly List<PBProfile> _friends = [];
    private readonly HashSet<string> _keys = [];

    /// <summary>Where the next page begins.</summary>
    public int Offset { get; private set; }

    public bool AreComplete { get; private set; }

    public bool AreEmpty => _friends.Count == 0;

    public void Add(IReadOnlyCollection<PBProfile> page)
    {
        Offset += page.Count;
        AreComplete = page.Count < PageSize;
        _friends.AddRange(page.Where(friend => _keys.Add(friend.ProviderKey)));
    }

    /// <summary>The list as shown: some recommended friends lead, the invited ones come last.</summary>
    public List<PBProfile> Shown(IReadOnlyCollection<PBProfile> recommended, int recommendedMax)
    {
        var known = recommended.Select(friend => friend.ProviderKey).ToHashSet();
        return
        [
            .. recommended.Take(recommendedMax)
                .Concat(_friends.Where(friend => !known.Contains(friend.ProviderKey)))
                .OrderBy(friend => friend.IsReceived),
        ];
    }
}
