/*
 * Asks the graph services for profiles, friends and game requests, once somebody has signed in on
 * the platform's sheet. The constructor only starts the platform, and each test picks its
 * provider, which decides which graph interfaces it can get. Answers are put into _heard as short
 * texts and compared in order, and interfaces that can't be had show in the log.
 */
using Zorpa.Sdk;
using static Zorpa.Sdk.FacebookProviderGraphInterface;

namespace Zorpa.Tests;

/// <summary>Friends of somebody who signed in, as the real server knows them.</summary>
public sealed class GraphTests : LocalServerTest
{
    private readonly List<string> _heard = [];

    public GraphTests()
    {
        Enter("Home");
        OstrelSDK.getInstance().initialize(new OstrelConfiguration("ZORPA"), null, true);
        Host.Step(3);
    }

    private static GraphService Graph => ServiceManager.getInstance().getService<GraphService>()!;

    [Fact]
    public void Friends_are_read_page_by_page_with_what_belongs_to_whom()
    {
        SignIn(AuthProvider.AuthProviderVESSA);
        var messenger = Graph.getGraphInterface<VessaProviderGraphInterface>()!;
        Action[] questions =
        [
            () => Graph.getGraphInterface<ProfileGraphInterface>()!.getProfile((_, _, me, _) => Hear(me!), true),
            () => messenger.getGameFriends((_, _, page, _) =>
            {
                // The page starts at 4 and holds 2 at most, so count is 2 while total is all 84
                // friends.
                _heard.Add($"{page!.count} of {page.total}");
                page.userProfiles!.ForEach(Hear);
            }, 4, 2, true),
            () => messenger.getGameFriendUserKeys((_, _, page, _) => _heard.Add(string.Join(' ', page!.userKeys!)), 0, 2, true),
            () => messenger.getNonGameFriends((_, _, page, _) => Hear(page!.userProfiles![0]), 0, 1, true),
            () => messenger.getGameFriends(["nobody", "lulu"], (_, _, found, _) => found!.ForEach(Hear), true, CacheLoadControl.AlwaysNetwork, true),
            () => messenger.getNonGameFriends((_, _, _, error) => _heard.Add($"{error!.getCode()}"), -1, true),
        ];
        // Two steps after each question let its answer come before the next one is asked, which
        // fixes the order in _heard.
        foreach (var ask in questions)
        {
            ask();
            Host.Step(2);
        }
        // "nobody" is left out of the found friends without an error, so only Lulu comes back,
        // this time with her provider key. The last question asks with -1 and is refused with
        // -62465.
        Assert.Equal(
            ["Mina plays", "2 of 84", "Ben plays", "Lulu plays", "juno sora", "Aunt Olive olive", "Lulu plays lulu", "-62465"],
            _heard);
        // Somebody is signed in, but with the other provider, so the interface is null and the log
        // says why.
        Assert.Null(Graph.getGraphInterface<FacebookProviderGraphInterface>());
        Assert.Equal(["provider type is not consistent: AuthProviderFACEBOOK != AuthProviderVESSA"], Logged);
    }

    [Fact]
    public void A_game_request_goes_to_whom_the_player_chooses()
    {
        SignIn(AuthProvider.AuthProviderFACEBOOK);
        foreach (var choice in new[] { "Aunt Olive", null })
        {
            var content = new GameRequestContent { title = "Town Post", message = "Come!", filters = GameRequestContent.Filters.APP_NON_USERS };
            Graph.getGraphInterface<FacebookProviderGraphInterface>()!.sendGameRequest(
                (int)GraphEventType.GraphEventInvitation, [], content, (_, keys, error) => _heard.Add($"{keys} {error?.getCode()}"), true);
            Choose(choice);
        }
        // Keys and code are joined by a space. A sent request has a key and no error, and a closed
        // sheet has no key and -62466.
        Assert.Equal(["olive ", " -62466"], _heard);
    }

    [Fact]
    public void Nobody_is_signed_in_and_nobody_has_friends()
    {
        Assert.Null(Graph.getGraphInterface<VessaProviderGraphInterface>());
        // This interface doesn't belong to one provider, so it is there without a sign-in too and
        // reports the lack as an error to its caller.
        Graph.getGraphInterface<GameFriendsGraphInterface>()!.getGameFriends((_, _, page, error) => _heard.Add($"{page?.count} {error!.getCode()}"), true);
        Host.Step(2);
        Assert.Equal([" -62464"], _heard);
        Assert.Equal(["Native handle of current graph provider is null!"], Logged);
    }

    /// <summary>
    /// "plays" stands for a user key, which only players of the game have: "Ben plays" against
    /// "Aunt Olive olive". TrimEnd takes away the space left where there is no provider key.
    /// </summary>
    private void Hear(UserProfile who) =>
        _heard.Add($"{who.getDisplayName()} {(who.getUserKey() == "" ? "" : "plays ")}{who.getProviderKey()}".TrimEnd());

    private void SignIn(AuthProvider provider)
    {
        // No callback is passed, so the provider is checked after the choice. A sign-in that
        // failed shows there.
        AuthManager.getInstance().signIn(provider, null, true);
        Choose("Mina");
        Assert.Equal(provider, AuthManager.getInstance().getProviderId());
    }

    /// <summary>On the sheet of the platform. Null closes it.</summary>
    private void Choose(string? choice)
    {
        // The sheet needs some steps before it can be tapped. First throws if no text matches, so
        // a missing sheet or name ends the test here.
        Host.Step(30);
        if (choice is null) Host.PressBack();
        else Host.Tap(Host.Scenes.FindAll<Text>().First(text => text.Value == choice).Object);
        Host.Step(5);
    }
}
