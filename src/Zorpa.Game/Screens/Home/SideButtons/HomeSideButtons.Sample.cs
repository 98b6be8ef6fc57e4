/*
 * Shows the side buttons with made-up offers. Both samples fill EventManager.EventInfo first and
 * then call UpdateEventIcons, which works from that data.
 */
using PB.Content;

namespace Zorpa;

public partial class HomeSideButtons
{
    public static class Sample
    {
        /// <summary>Something to do, and an offer.</summary>
        public static HomeSideButtons Full() => SampleGame.Show<HomeSideButtons>(_ =>
        {
            SampleFeats.Begin(SampleFeats.Card);
            // Replaces only the offers, so EventInfo must exist already and its other content
            // stays.
            EventManager.EventInfo!.PopupEvent = new PBPopupEvent { Event = { HomeSalesPopup.Sample.Offer(4, "sale_picnic") } };
            EventManager.UpdateEventIcons();
        });

        /// <summary>Two offers, of which the player has looked at one.</summary>
        public static HomeSideButtons Offers() => SampleGame.Show<HomeSideButtons>(_ =>
        {
            // Any number but 0 under this key makes IsNew false for event 1.
            Host.Current.Preferences.Set(BaseSideButton.SeenKeyOf(1), 1);
            EventManager.EventInfo = new PBContentResponse
            {
                PopupEvent = new PBPopupEvent { Event = { HomeSalesPopup.Sample.Offer(1, "sale_picnic"), HomeSalesPopup.Sample.Offer(2, "package_feast_1", "package_feast_2") } },
            };
            EventManager.UpdateEventIcons();
        });
    }
}
