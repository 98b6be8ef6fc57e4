/*
 * Shows the stamp card at several points of progress, with one number for each stamp in order; a
 * negative one means that its present has been taken.
 */
using PB.Enum;

namespace Zorpa;

public sealed partial class HomeStampEvent
{
    public static class Sample
    {
        /// <summary>
        /// Against the goals 10, 30, 50, 500, 10 and 40: the first three are met, with the second's
        /// present taken and the third's waiting, and the rest are under way.
        /// </summary>
        public static HomeStampEvent Default() => Open(10, -30, 50, 362, 4, 12);

        public static HomeStampEvent New() => Open();

        /// <summary>The card can be handed in.</summary>
        public static HomeStampEvent Full() => Open(10, -30, 50, 500, 10, -41);

        public static HomeStampEvent Posted()
        {
            SampleFeats.Begin(SampleFeats.Card, 10, -30, -50, 500, 10, -40);
            // Counts can't express this status, so it is set by hand, before the card is shown and
            // reads it.
            UserAchievement.CurrentAchievementData[0].UserStatus = PBUserAchievementStatus.AllClear;
            return SampleGame.Show<HomeStampEvent>();
        }

        private static HomeStampEvent Open(params int[] counts)
        {
            SampleFeats.Begin(SampleFeats.Card, counts);
            return SampleGame.Show<HomeStampEvent>();
        }
    }
}
