/*
 * Opens the event list, or a single event's picture, with made-up events. Announce builds one
 * event, and List puts a set of them into EventManager before it shows the screen, since
 * ShowEventList takes its banners from there. The popup presets skip that store and hand their
 * event straight to ShowEventPopup.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Content;
using PB.Enum;
using PB.Event;

namespace Zorpa;

public sealed partial class HomeEventList
{
    public static class Sample
    {
        /// <summary>
        /// Two sales offers with numbers 12 and 11, then five announcements counting down from 10
        /// to 6, so no number occurs twice.
        /// </summary>
        public static HomeEventList Default() => List(
        [
            HomeSalesPopup.Sample.Offer(12, "package_feast_1", "package_feast_2", "package_feast_3"), HomeSalesPopup.Sample.Offer(11, "sale_picnic"),
            .. new[] { "bakery", "space", "garden", "magic", "oak" }.Select((name, place) => Announce(name, 10 - place)),
        ]);

        /// <summary>
        /// No events at all, which brings up the list's empty sign.
        /// </summary>
        public static HomeEventList Quiet() => List([]);

        /// <summary>
        /// With nextList true the picture has a button back to the list.
        /// </summary>
        public static HomeEventList Popup() => SampleGame.Show<HomeEventList>(screen => screen.ShowEventPopup(Announce("bakery", 1), nextList: true));

        /// <summary>With something to take along.</summary>
        public static HomeEventList Gift() => SampleGame.Show<HomeEventList>(screen =>
        {
            // The reward is added before ShowEventPopup, which decides on the reward button while
            // it draws.
            var announcement = Announce("magic", 1);
            announcement.EventRewardItem.Add(new PBEventRewardItem { ItemId = "coin", ItemCount = 100 });
            screen.ShowEventPopup(announcement, nextList: true);
        });

        public static PBPopupEventMaster Announce(string name, int eventNo)
        {
            // Comes before the clock and the language are read for the event below.
            SampleGame.Begin();
            return new PBPopupEventMaster
            {
                EventMaster = new PBEventMaster
                {
                    EventNo = eventNo,
                    HomeIconName = $"event_{name}",
                    EndDate = Timestamp.FromDateTimeOffset(TimeManager.Now + new TimeSpan(2, 14, 30, 0)),
                },
                HomeIconType = PBHomeIconType.HomeIconTime,
                LinkType = PBPopupLinkType.LinkIngame,
                PopupEventContent =
                {
                    new PBPopupEventContent { Lang = Setting.Language, SmallImg = $"eventbanner/{name}", LargeImg = $"eventpicture/{name}", Link = "Gacha" },
                    new PBPopupEventContent { Lang = "KO", Link = "Gacha" },
                },
            };
        }

        private static HomeEventList List(PBPopupEventMaster[] events)
        {
            // Announce has begun the sample game too, but Quiet announces nothing and depends on
            // this call.
            SampleGame.Begin();
            EventManager.EventInfo = new PBContentResponse { PopupEvent = new PBPopupEvent { Event = { events } } };
            return SampleGame.Show<HomeEventList>(screen => screen.ShowEventList());
        }
    }
}
