/*
 * Sets up the sample feats before it shows the popup, because the rows look up the player's
 * progress while they are drawn; New passes no counts at all.
 */
namespace Zorpa;

public sealed partial class AchievementListPopup
{
    public static class Sample
    {
        /// <summary>One prize was taken, and one waits.</summary>
        public static AchievementListPopup Default() => Open(-20, 502, 11, 8);

        public static AchievementListPopup New() => Open();

        private static AchievementListPopup Open(params int[] counts)
        {
            SampleFeats.Begin(SampleFeats.Feats, counts);
            return SampleGame.Show<AchievementListPopup>(popup => popup.SetData(SampleFeats.Feats));
        }
    }
}
