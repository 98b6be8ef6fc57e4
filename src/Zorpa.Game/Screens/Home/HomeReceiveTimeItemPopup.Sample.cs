/*
 * Shows the popup with a churros time item and a fixed remaining time; the null action leaves OK
 * nothing to invoke.
 */
namespace Zorpa;

public sealed partial class HomeReceiveTimeItemPopup
{
    public static class Sample
    {
        public static HomeReceiveTimeItemPopup Default() => SampleGame.Show<HomeReceiveTimeItemPopup>(popup =>
        {
            popup.SetTimeItemId(RewardChecker.CHURROS_TIME, 30, null);
            popup.SetDesc(Localizator.ToLocalString("#item_time_accept2", "23:59:59"));
        });
    }
}
