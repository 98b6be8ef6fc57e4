/*
 * Reads the signed-in player's friends from the platform's server, turns them into profiles and
 * sends posts to them. Read and Find fetch friends through Load, which goes by way of the cache;
 * Send lets the player choose a receiver on a sheet if the post names none, then hands over to
 * Publish. Requests carry the access token of the current account, so without a sign-in they end
 * in a PlatformException. DebugLevel decides whether they are noted in the journal.
 */
using PB.Platform;
using Filters = Zorpa.Sdk.FacebookProviderGraphInterface.GameRequestContent.Filters;

namespace Zorpa.Sdk;

/// <summary>The player's friends, as the server knows them, and what the player sends them.</summary>
internal sealed class SocialGraph
{
    private readonly Accounts _accounts = Host.Current.Service<Accounts>();
    private readonly PlatformServer _server = Host.Current.Service<PlatformServer>();
    private readonly HttpCache _cache = Host.Current.Service<HttpCache>();
    private readonly Journal _journal = Host.Current.Service<Journal>();

    public AuthProvider Provider => _accounts.Current.Provider;
    public bool HasProvider => Provider is AuthProvider.AuthProviderFACEBOOK or AuthProvider.AuthProviderVESSA;
    public DebugLevel DebugLevel { get; set; } = DebugLevel.DebugLevelOff;

    public Task<UserProfile> DescribeMe(bool isWithProviderInfo)
    {
        var me = SignedIn();
        var person = Person.Find(me.ProviderKey);
        var providerKey = isWithProviderInfo ? me.ProviderKey : null;
        // A signed-in account that Person doesn't know gets the name from User and no picture.
        return Task.FromResult(Describe(me.UserKey, person?.Name ?? User.Name, person?.Picture ?? "", providerKey));
    }

    public async Task<(GraphProfileResponse? Page, bool IsCached)> Read(
        bool arePlaying, int offset, int limit, bool isWithProviderInfo, CacheLoadControl policy)
    {
        // Checked before anything is sent. A limit of 0 passes, and so does GRAPH_LIMIT_MAX
        // itself.
        if (offset < GraphService.GRAPH_OFFSET_MIN || limit is < 0 or > GraphService.GRAPH_LIMIT_MAX)
            throw Refuse(GraphService.GraphServiceErrors.InvalidParameterError, $"There is no page of {limit} from {offset} on.");
        var request = new PBFriendsRequest { ArePlaying = arePlaying, Offset = offset, Limit = limit };
        var (reply, isCached) = await Load(request, policy).ConfigureAwait(false);
        var page = new GraphProfileResponse
        {
            offset = offset,
            limit = limit,
            count = reply.Friends.Count,
            total = reply.Total,
            userProfiles = [.. reply.Friends.Select(friend => Describe(friend, arePlaying, isWithProviderInfo))],
        };
        return (page, isCached);
    }

    /// <summary>Friends who play, in the order of the server. Keys of others are passed over.</summary>
    public async Task<(UserProfileList? Profiles, bool IsCached)> Find(
        StringList keys, bool isWithProviderInfo, CacheLoadControl policy, bool isWithMe = false)
    {
        // Without keys there is no request, and not even a sign-in is needed.
        if (keys is []) return ([], false);
        var profiles = new UserProfileList();
        // The player's own profile goes first and comes from the account, so isCached below speaks
        // only of the friends.
        if (isWithMe && keys.Contains(SignedIn().UserKey))
            profiles.Add(await DescribeMe(isWithProviderInfo).ConfigureAwait(false));
        var request = new PBFriendsRequest { ArePlaying = true, Keys = { keys }, Limit = keys.Count };
        var (reply, isCached) = await Load(request, policy).ConfigureAwait(false);
        profiles.AddRange(reply.Friends.Select(friend => Describe(friend, true, isWithProviderInfo)));
        return (profiles, isCached);
    }

    public async Task<PBFriendPostResponse> Send(PBFriendPost post, Filters filters = Filters.APP_NONE, StringList? suggestions = null)
    {
        // The chosen key is added to the caller's own post, so sending the same object again
        // doesn't ask the player again.
        if (post.Receivers is []) post.Receivers.Add(await Choose(post, filters, suggestions ?? []).ConfigureAwait(false));
        var reply = await Publish(post).ConfigureAwait(false);
        return reply.Receivers is not []
            ? reply
            : throw Refuse(GraphService.GraphServiceErrors.InvalidParameterError, "None of the receivers is a friend.");
    }

    /// <summary>
    /// Asks the player nothing and accepts a reply without receivers; Send is what refuses that.
    /// </summary>
    public Task<PBFriendPostResponse> Publish(PBFriendPost post)
    {
        Note($"post to {post.Receivers.Count}");
        return _server.Ask<PBFriendPostResponse>("platform/friends/post", post, SignedIn().AccessToken);
    }

    private async Task<string> Choose(PBFriendPost post, Filters filters, StringList suggestions)
    {
        var friends = new List<PBFriend>();
        foreach (var arePlaying in new[] { true, false })
        {
            // Skips the group that the filter shuts out: APP_USERS skips the round with false,
            // APP_NON_USERS the one with true, and APP_NONE neither.
            if (filters == (arePlaying ? Filters.APP_NON_USERS : Filters.APP_USERS)) continue;
            var request = new PBFriendsRequest { ArePlaying = arePlaying, Limit = GraphService.GRAPH_LIMIT_MAX };
            friends.AddRange((await Load(request, CacheLoadControl.AlwaysNetwork).ConfigureAwait(false)).Reply.Friends);
        }
        // Suggested friends come first; the sort is stable, so within both groups the order stays.
        // The array is fixed here because the sheet answers with an index into it.
        PBFriend[] offered = [.. friends.OrderByDescending(friend => suggestions.Contains(friend.Key))];
        var title = post.Title == "" ? "#ui_invite_friends_btn_facebook" : post.Title;
        var choice = await Sheet.Ask(title, post.Title == "" ? "" : post.Text, offered.Select(
            friend => new SheetChoice(friend.Name, friend.Picture == "" ? "friends/profile" : friend.Picture))).ConfigureAwait(false);
        return choice is { } index
            ? offered[index].Key
            : throw Refuse(GraphService.GraphServiceErrors.UserCanceledError, "The player chose nobody.");
    }

    private Task<(PBFriendsResponse Reply, bool IsCached)> Load(PBFriendsRequest request, CacheLoadControl policy)
    {
        var me = SignedIn();
        Note($"read {request}");
        // The key names the player and the whole request, so accounts and pages don't share
        // replies.
        return _cache.Load(policy, $"friends of {me.UserKey}: {request}",
            () => _server.Ask<PBFriendsResponse>("platform/friends", request, me.AccessToken), reply => reply.CalculateSize());
    }

    /// <summary>
    /// A missing account and one with an empty token are refused alike.
    /// </summary>
    private Credentials SignedIn() => _accounts.Current is { AccessToken: not "" } me
        ? me
        : throw Refuse(GraphService.GraphServiceErrors.InvalidCredentialError, "Nobody is signed in.");

    /// <summary>
    /// A friend who doesn't play gets no user key; the key then appears only as provider key, if
    /// that was asked for.
    /// </summary>
    private UserProfile Describe(PBFriend friend, bool isPlaying, bool isWithProviderInfo) =>
        Describe(isPlaying ? friend.Key : "", friend.Name, friend.Picture, isWithProviderInfo ? friend.Key : null);

    private UserProfile Describe(string key, string name, string picture, string? providerKey)
    {
        var profile = new UserProfile();
        profile.setUserKey(key);
        profile.setDisplayName(name);
        profile.setPictureUrl(picture);
        // Without a provider key both provider fields stay unset.
        if (providerKey is null) return profile;
        profile.setProviderId(Provider);
        profile.setProviderKey(providerKey);
        return profile;
    }

    private void Note(string what)
    {
        // Levels rise from Trace to Off, so Trace, Debug and Info write, while the initial Off
        // writes nothing.
        if (DebugLevel <= DebugLevel.DebugLevelInfo) _journal.Add("graph", what);
    }

    private static PlatformException Refuse(GraphService.GraphServiceErrors code, string reason) => new((int)code, reason);
}
