/*
 * Tests when popups open by themselves, when the list of events counts as new, and which offers
 * hang at the side of the town. Each test publishes made-up offers as the whole event information,
 * moves the clock or opens screens, and reads the result from the scene. Opened tells which
 * screens were up by closing them one after the other.
 */
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa.Tests;

/// <summary>What opens by itself, what is new in the list, and what hangs at the sides of the town.</summary>
public sealed class EventPopupTests : ServerTest
{
    public EventPopupTests()
    {
        Enter("OstrelScene");
        SampleGame.Begin();
        Server.Cookie = "somebody";
    }

    private static string Opened
    {
        // Reading this closes the screens it finds, so a second read gives an empty text. Sales
        // offers appear by event number, other news screens as "news".
        get
        {
            var seen = new List<string>();
            while (Host.Current.Scenes.Find<NewsScreen>() is { } screen)
            {
                seen.Add(screen is HomeSalesPopup offer ? $"{offer.Data.EventMaster.EventNo}" : "news");
                screen.OnClickClose();
            }
            return string.Join(' ', seen);
        }
    }

    private static PBPopupEventMaster Offer(int eventNo, PBPopupEventPlacementType placement = PBPopupEventPlacementType.None, int order = 0)
    {
        var offer = HomeSalesPopup.Sample.Offer(eventNo, "coin_1000");
        (offer.Placement, offer.DisplayOrder) = (placement, order);
        return offer;
    }

    private static void Publish(params PBPopupEventMaster[] popups) =>
        EventManager.EventInfo = new PBContentResponse { PopupEvent = new PBPopupEvent { Event = { popups } } };

    [Fact]
    public void Offers_open_at_their_moment_in_their_order_once_until_the_game_starts_again_on_another_day()
    {
        var message = Offer(6, PBPopupEventPlacementType.CoinShop);
        message.PopupType = PBPopupType.PopupNormal;
        Publish(
            message,
            Offer(1, PBPopupEventPlacementType.Shop, order: 2),
            Offer(2, PBPopupEventPlacementType.CoinShop, order: 1),
            Offer(3, PBPopupEventPlacementType.Shop, order: 1),
            Offer(4, PBPopupEventPlacementType.RubyShop));
        Assert.False(EventManager.CheckEventPopup(EventPopupCheckTiming.None));
        Assert.False(EventManager.CheckEventPopup(EventPopupCheckTiming.Home));
        Assert.True(EventManager.CheckEventPopup(EventPopupCheckTiming.CoinShop));
        // The coin shop opens offers placed for itself and for shops in general. Offers 2 and 3
        // share order 1 and keep their published order, 1 follows with order 2, and 4 waits for
        // the ruby shop.
        Assert.Equal("news 2 3 1", Opened);
        Assert.False(EventManager.CheckEventPopup(EventPopupCheckTiming.CoinShop));
        Assert.True(EventManager.CheckEventPopup(EventPopupCheckTiming.RubyShop));
        Assert.Equal("4", Opened);

        var offer = Offer(2);
        Assert.False(EventManager.IsEventPopupTodayAutoShow(offer));
        // Fifteen hours lead into another day, when an offer that was already shown may open
        // again.
        Pass(TimeSpan.FromHours(15));
        Assert.True(EventManager.IsEventPopupTodayAutoShow(offer));
    }

    [Fact]
    public void Who_comes_home_sees_all_hearts_though_nothing_opens()
    {
        var hearts = HomeHeartButton.Sample.Default();
        AppDirector.Player!.Wallet.SetHeart(15, 3);
        EventManager.ShowEventUI();
        Assert.Contains(hearts.Object.FindAll<Text>(), text => text.Value.StartsWith("15/", StringComparison.Ordinal));
    }

    [Fact]
    public void The_list_of_events_is_new_while_it_has_something_unseen()
    {
        var seen = new List<bool>();
        foreach (var events in (int[][])[[], [11, 1], [1, 11], [11], [11, 1]])
        {
            Publish([.. events.Select(eventNo => Offer(eventNo))]);
            seen.Add(EventManager.IsNoticeNew);
            // Saved after the first [11, 1] alone. The other order and the shorter list are then
            // nothing new, but the look at [11] forgets event 1, so its return is new again and
            // "11_" is what stays saved.
            if (events is [11, 1] && seen.Count == 2) EventManager.SaveNoticeNew();
        }
        Assert.Equal([false, true, false, false, true], seen);
        Assert.Equal("11_", Host.Preferences.Text("NotiveNew"));
    }

    [Fact]
    public void The_newest_offers_hang_at_the_side_and_the_end_of_one_asks_for_others_once()
    {
        UIManager.ShowUI<HomeSideButtons>();
        var offers = Enumerable.Range(1, 5).Select(eventNo => Offer(eventNo)).ToArray();
        // The latest start puts event 1 first. Event 2 wants no icon, which leaves five offers for
        // the four places.
        offers[0].EventMaster.StartDate = new() { Seconds = 200 };
        offers[1].HomeIconType = PBHomeIconType.HomeIconNone;
        Publish([.. offers, Offer(6)]);
        EventManager.UpdateEventIcons();
        // A second update must not hang the same offers up twice.
        EventManager.UpdateEventIcons();
        Host.Step();
        var icons = Host.Scenes.FindAll<HomeSalesButton>().Where(icon => icon.IsShow).ToArray();
        Assert.Equal(4, icons.Length);
        Assert.All(icons, icon => Assert.Equal("02d 14h", icon.Object.FindNamed("Time")!.Find<Text>()!.Value));

        Host.Tap(icons[0].Object);
        Assert.Equal("1", Opened);
        EventManager.UpdateEventIcons();
        Assert.Equal([false, true, true, true], icons.Select(icon => icon.Object.FindNamed("New", withInactive: true)!.IsActive));

        Publish(offers[0]);
        EventManager.UpdateEventIcons();
        Backend.Forget();
        Backend.Answer = _ => new Answer(200, EventManager.EventInfo);
        // Three days are more than the 2 days and 14 hours left. The answer brings the same ended
        // offer back, so asking again on account of it would show as a second path.
        Pass(TimeSpan.FromDays(3));
        Wait(60);
        Assert.Single(Backend.Paths);
    }
}
