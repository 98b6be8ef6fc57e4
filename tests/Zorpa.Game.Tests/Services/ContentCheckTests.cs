/*
 * Checks how EventManager asks the server for content, stores it and shares one request among
 * several callers. Check serves a given reply and steps the host until the callback comes, and
 * LastRequest decodes what was sent. Content is held in parts with a hash each, and the next
 * request carries these hashes along.
 */
using PB.Content;
using PB.Enum;
using PB.UserContent;

namespace Zorpa.Tests;

/// <summary>What the server publishes stays current, and lies ready on the device for the next start.</summary>
public sealed class ContentCheckTests : ServerTest
{
    private static readonly PBContentResponse News = new()
    {
        TotalHash = "1",
        GameConfig = new PBGameConfig
        {
            Hash = "a",
            Entry = { new PBGameConfigEntry { Key = "CHURROS_REGEN_MINUTE", Value = "20" }, new PBGameConfigEntry { Key = "FACEBOOK_ON_OFF", Value = "0" } },
        },
        StageContent = new PBStageContent { Hash = "b", StageMaster = { new PBStageMaster { StageNo = 3 } } },
    };

    public ContentCheckTests() => Server.Cookie = "somebody";

    private PBContentRequest LastRequest => Message.Create<PBContentRequest>(Backend.Calls[^1].Body);

    [Fact]
    public void Content_is_asked_for_whole_once_and_then_by_what_is_held()
    {
        Check(News);
        // With nothing held yet, the total hash is a single space and no part is listed.
        Assert.Equal((" ", 0), (LastRequest.TotalHash, LastRequest.ClientContent.Count));
        Assert.Equal((20 * 60_000, false), (Wallet.CHURROS_EARN_M_SECOND, Setting.IsFacebookOn));

        // A second host with the same Settings finds the content that the first one stored.
        using var later = new Host(Host.Settings);
        Server.Cookie = "somebody";
        Check(new PBContentResponse { TotalHash = "2", StageContent = new PBStageContent { Hash = "c" } });
        Assert.Equal("1", LastRequest.TotalHash);
        Assert.Equal(Enum.GetValues<PBContentType>(), LastRequest.ClientContent.Select(entry => entry.Type));
        // The request has an entry for each content type. Its hash is empty where nothing is held,
        // which leaves "a" and "b".
        Assert.Equal(["a", "b"], LastRequest.ClientContent.Select(entry => entry.Hash).Where(hash => hash != ""));
        // The reply brings stage content alone. That part is replaced as a whole, so its one stage
        // is gone, while the game config, absent from the reply, stays.
        Assert.Equal(("2", "20", 0), (EventManager.EventInfo!.TotalHash, EventManager.Config("CHURROS_REGEN_MINUTE"), EventManager.EventInfo.StageContent.StageMaster.Count));
        Assert.Equal(20 * 60_000, Wallet.CHURROS_EARN_M_SECOND);

        EventManager.ResetEventData();
        Check(News);
        // After a reset the total hash is empty rather than a space, and the 15 types are still
        // listed.
        Assert.Equal(("", 15), (LastRequest.TotalHash, LastRequest.ClientContent.Count));
    }

    [Theory]
    [InlineData(200, "first ok, second ok, third ok")]
    [InlineData(500, "first failed, second failed, third failed")]
    public void Who_asks_during_a_check_hears_of_it(int status, string heard)
    {
        Backend.Answer = _ => new Answer(status, News);
        EventManager.Check(() => Hear("first ok"), () => Hear("first failed"));
        EventManager.Check(() => Hear("second ok"), () => Hear("second failed"));
        Wait();
        // Two checks made one request, and its end is told to both callers.
        Assert.Single(Backend.Calls);

        // One that was stopped is no reason to wait.
        EventManager.Check(() => Hear("never"), () => Hear("never"));
        // Stopping silences the running check, so "never" is not heard. The next one must send its
        // own request, as joining the stopped one would leave it without an answer.
        Server.StopServerConnection();
        EventManager.Check(() => Hear("third ok"), () => Hear("third failed"));
        Wait();
        Assert.Equal(heard, string.Join(", ", Heard));
        Assert.False(LoadingManager.IsServerLoadingShow);
    }

    [Fact]
    public void The_players_contents_are_asked_for_once_at_a_time()
    {
        // The items go into the player's inventory, so the player has to exist before the update.
        MasterData.Initialize();
        AppDirector.Player = new Player();
        Backend.Answer = _ => new Answer(200, new PBUserContentResponse
        {
            IsReceivedLetter = true,
            UserItems = { new PB.Item.PBUserItem { ItemId = "item_in_hammer", Amount = 4 } },
        });
        EventManager.UpdateUserContents();
        EventManager.UpdateUserContents();
        Wait();
        Assert.Single(Backend.Calls);
        // The hammers are 4, not 8, since two calls made one request. The received letter sets the
        // preference to 1.
        Assert.Equal((4, 1), (AppDirector.Player.Inventory.GetItem("item_in_hammer"), Host.Preferences.Number("HOME_NEW_MESSAGE")));

        Server.StopServerConnection();
        // The earlier request has ended, so this call sends a second one.
        EventManager.UpdateUserContents();
        Wait();
        Assert.Equal(2, Backend.Calls.Count);
    }

    private void Check(PBContentResponse reply)
    {
        Backend.Answer = _ => new Answer(200, reply);
        var isDone = false;
        EventManager.Check(() => isDone = true);
        // Host.Current is stepped because a test may have started a later host than its own.
        Assert.True(Host.Current.StepUntil(() => isDone));
    }
}
