/*
 * Shows the menu with its seven buttons, four new marks, both event badges and the way back all
 * switched on, whatever the managers would say.
 */
namespace Zorpa;

public sealed partial class HomeBtnMenu
{
    public static class Sample
    {
        /// <summary>Everything that the menu can lead to, and all that it can tell.</summary>
        public static HomeBtnMenu Full() => SampleGame.Show<HomeBtnMenu>(menu =>
        {
            // Sample can reach these private fields because it is nested in the menu.
            foreach (var button in new[] { menu._letter, menu._friends, menu._album, menu._deco, menu._gacha, menu._event, menu._character })
                button.Object.IsActive = true;
            foreach (var mark in new[] { menu._messageBoxNewMark, menu._photoNewMark, menu._noticeNewMark, menu._characterNewMark })
                mark.IsActive = true;
            menu._inviteEventBadge.IsActive = menu._gachaEventBadge.IsActive = true;
            menu.ShowGoBackCurrentZoneActor();
        });
    }
}
