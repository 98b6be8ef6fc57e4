/*
 * Opens the popup on made-up progress in two events.
 */
namespace Zorpa;

public sealed partial class AchievementClearPopup
{
    public static class Sample
    {
        /// <summary>Two events, and more than the window shows.</summary>
        public static AchievementClearPopup Default()
        {
            // The starting counts come before the update, so that there is a difference to show:
            // 19 to 20 and 290 to 362.
            SampleFeats.Begin(SampleFeats.Feats, 19, 290);
            UserAchievement.UpdateClearAchievement(
                [SampleFeats.Record(SampleFeats.Feats, 20, 362), SampleFeats.Record(SampleFeats.Card, 0, 11, 50, 72)]);
            return SampleGame.Show<AchievementClearPopup>();
        }
    }
}
