using PB.Content;

namespace Zorpa;

public partial class HomeSideButtons
{
    public static class Sample
    {
        /// <summary>Everything goes on at once.</summary>
        public static HomeSideButtons Full() => SampleGame.Show<HomeSideButtons>(screen =>
        {
            foreach (var name in (string[])["Home_BtnEvent", "Home_BtnStampEvent", "Home_BtnLimitedReward", "Home_BtnJewelBox"])
                QuentaResources.UI_ByName(name)?.SetParent(screen._leftPoint, keepWorld: false);
            foreach (var name in (string[])["Home_BtnAttend", "Home_BtnAchievement", "Home_BtnGoStop"])
                QuentaResources.UI_ByName(name)?.SetParent(screen._rightPoint, keepWorld: false);
        });

        /// <summary>Two offers, of which the player has looked at one.</summary>
        public static HomeSideButtons Offers() => SampleGame.Show<HomeSideButtons>(_ =>
        {
            Host.Current.Preferences.Set(BaseSideButton.SeenKeyOf(1), 1);
            EventManager.EventInfo = new PBContentResponse
            {
                PopupEvent = new PBPopupEvent { Event = { HomeSalesPopup.Sample.Offer(1, "sale_picnic"), HomeSalesPopup.Sample.Offer(2, "package_feast_1", "package_feast_2") } },
            };
            EventManager.UpdateEventIcons();
        });
    }
}
