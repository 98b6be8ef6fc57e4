/*
 * Shows the reward popup with five of the item "ruby" in it.
 */
namespace Zorpa;

public sealed partial class HomeChallengeRewardPopup
{
    public static class Sample
    {
        public static HomeChallengeRewardPopup Default() => SampleGame.Show<HomeChallengeRewardPopup>(popup => popup.SetReward("ruby", 5));
    }
}
