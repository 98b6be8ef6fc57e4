/*
 * Shows the present popup alone, filled with five rubies and no second text.
 */
namespace Zorpa;

public partial class StageClearRewardPopup
{
    public static class Sample
    {
        public static StageClearRewardPopup Default() =>
            SampleGame.Show<StageClearRewardPopup>(popup => popup.SetData("ruby", 5, "#ui_resultpage_msg_reward", ""));
    }
}
