/*
 * Tests the list of events: where announcements lead, how the player gets back and how a present
 * is claimed. Publish replaces the event info with the given popups plus the ladder event, then a
 * test opens the list or a single announcement and taps its parts by name. Web pages opened
 * outside the game are gathered in _pages by the constructor's handler, so a test can also prove
 * that none was opened.
 */
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa.Tests;

public sealed class EventListTests : ServerTest
{
    private readonly List<string> _pages = [];

    public EventListTests()
    {
        Enter("OstrelScene");
        StartPlatform();
        Server.Cookie = "somebody";
        Host.Web.Shown += page => _pages.Add(page.AbsoluteUri);
    }

    private static HomeEventList List => UIManager.GetUI<HomeEventList>()!;

    /// <summary>
    /// Number 7 is the target of the event links below; Publish puts it beside the popups each
    /// time, so 7 exists and 8 doesn't.
    /// </summary>
    private static PBGostopEventMaster Ladder => new()
    {
        EventMaster = new PBEventMaster { EventNo = 7 },
        GostopEvent = { new PB.Event.PBGostopEvent { Seq = 1, Order = 1, StageNo = 1, ItemId = "coin", ItemCount = 100 } },
    };

    /// <summary>
    /// Starts from a sample and writes the link into each of its contents, so whichever is shown
    /// leads to the same place.
    /// </summary>
    private static PBPopupEventMaster Announce(int eventNo, PBPopupLinkType type = PBPopupLinkType.LinkNone, string link = "")
    {
        var announcement = HomeEventList.Sample.Announce("oak", eventNo);
        announcement.LinkType = type;
        foreach (var content in announcement.PopupEventContent) content.Link = link;
        return announcement;
    }

    private static void Publish(params PBPopupEventMaster[] popups) => EventManager.EventInfo = new PBContentResponse
    {
        PopupEvent = new PBPopupEvent { Event = { popups } },
        GostopEvent = new PB.Content.PBGostopEvent { Event = { Ladder } },
    };

    /// <summary>
    /// One step before the tap lets a screen that was just opened take its place, and one after it
    /// lets the click work before the caller looks.
    /// </summary>
    private void Tap(string name)
    {
        Host.Step();
        Host.Tap(List.Object.FindNamed(name)!);
        Host.Step();
    }

    [Theory]
    [InlineData(PBPopupLinkType.LinkIngame, "Album", "Home_Album")]
    [InlineData(PBPopupLinkType.LinkIngame, "zorpa://album", "Home_Album")]
    [InlineData(PBPopupLinkType.LinkIngame, "https://example.com", "Home_P_EventList")]
    [InlineData(PBPopupLinkType.LinkEventNo, "zorpa://7", "Home_EventGoStop")]
    [InlineData(PBPopupLinkType.LinkEventNo, "8", "Home_P_EventList")]
    [InlineData(PBPopupLinkType.LinkWebview, "Terms", "Home_P_WebView")]
    [InlineData(PBPopupLinkType.LinkExternal, "https://example.com/news", "Home_P_EventList", "https://example.com/news")]
    [InlineData(PBPopupLinkType.LinkExternal, "file:///etc/passwd", "Home_P_EventList")]
    public void Links_lead_where_their_kind_may_lead(PBPopupLinkType type, string link, string screen, params string[] pages)
    {
        var announcement = Announce(1, type, link);
        Publish(announcement, Announce(2));
        UIManager.ShowUI<HomeEventList>()!.ShowEventPopup(announcement, nextList: false);
        // Whatever waits doesn't get in the way.
        UIManager.EnqueueEventPopup<HomeEventList>();
        Tap("Go");
        Host.Step(5);
        Assert.True(Host.Scenes.FindNamed($"{screen}(Clone)").Exists());
        // Popups, whose names begin with Home_P_, lie over the list and leave it active; full
        // screens such as the album replace it.
        Assert.Equal(screen.StartsWith("Home_P_", StringComparison.Ordinal), List.IsActive);
        // Rows without a page give an empty array, so this also checks that nothing was opened
        // outside the game.
        Assert.Equal(pages, _pages);
    }

    [Fact]
    public void The_list_leads_to_each_event_and_back_and_opens_by_itself_again_only_when_asked_to()
    {
        Publish(Announce(4), Announce(9), HomeSalesPopup.Sample.Offer(5, "coin_1000"));
        UIManager.ShowUI<HomeEventList>()!.ShowEventList();
        // Three rows for two announcements and one offer: the ladder, published too, has no row.
        // Inactive items are left out of the count.
        Assert.Equal(3, List.Object.FindAll<HomeEventItem>().Count(item => item.IsActive));
        Tap("Home_P_EventItem(Clone)");
        Assert.False(EventManager.IsEventPopupTodayAutoShow(Announce(9)));
        Tap("Back");
        // The second row is offer 5, although it was published last, so the rows don't keep the
        // order of publishing.
        Host.Tap(List.Object.FindAll<HomeEventItem>().Where(item => item.IsActive).ElementAt(1).Object);
        var offer = UIManager.GetUI<HomeSalesPopup>()!;
        Assert.Equal((5, false), (offer.Data.EventMaster.EventNo, List.IsActive));
        offer.OnClickBack();
        Assert.True(List.IsActive);

        Assert.False(EventManager.IsEventListTodayAutoShow);
        // The first tap turns opening by itself on and leaves the list open; the second turns it
        // off and closes the list as well.
        Tap("Today");
        Wait(1);
        Assert.True(EventManager.IsEventListTodayAutoShow && List.IsActive);
        Tap("Today");
        Wait(1);
        Assert.False(EventManager.IsEventListTodayAutoShow || List.IsActive);
    }

    [Fact]
    public void A_present_is_taken_once_and_a_failed_request_leaves_it_there()
    {
        var announcement = Announce(1);
        announcement.EventRewardItem.Add(new PBEventRewardItem { ItemId = "coin", ItemCount = 100 });
        Publish(announcement);
        UIManager.ShowUI<HomeEventList>()!.ShowEventPopup(announcement, nextList: true);
        // A failed claim must not mark the event as rewarded, or the present would be lost.
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 1 });
        Tap("Reward");
        Wait();
        Assert.False(EventManager.IsRewardedEvent(1));
        // The refusal is closed so that the second try starts from the announcement again.
        foreach (var refusal in Host.Scenes.FindAll<BaseDialogue>().Where(dialogue => dialogue.Object.IsActive)) refusal.OnClickOk();

        Backend.Answer = _ => new Answer(200, new PBSuccessResponse { Success = true });
        Tap("Reward");
        Wait();
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        Host.Step();
        // Once the present is taken the list closes, and the event is gone from the small banners
        // too.
        Assert.Equal((false, 0), (List.IsActive, EventManager.GetAllSmallBannerEvents().Count));
    }
}
