/*
 * Builds the challenge screen in three states from made-up stage data. Each goes through the
 * private Open, which has to fill StageManager.ExtraStageInfo before it shows the screen, because
 * OnShow picks the page and draws the stars from it.
 */
using PB.Stage;

namespace Zorpa;

public sealed partial class HomeChallengeMain
{
    public static class Sample
    {
        /// <summary>The second page, half awake.</summary>
        public static HomeChallengeMain Default() => Open(20, 21, 23, 24, 25, 26, 27, 28, 29, 30);

        public static HomeChallengeMain OlderPage()
        {
            // Goes from page index 1 to 0. None of that page's stages is in the list, so all its
            // stars are awake.
            var screen = Default();
            screen.OnClickLeft();
            return screen;
        }

        /// <summary>The last star was just won.</summary>
        public static HomeChallengeMain AllAwake()
        {
            // No stage is left asleep, and only with an empty list does Cinematic go on to
            // ShowComplete.
            var screen = Open();
            screen.PlayCinematic();
            return screen;
        }

        private static HomeChallengeMain Open(params int[] asleep)
        {
            SampleGame.Begin();
            StageManager.ExtraStageInfo = new PBExtraStageResponse
            {
                UserExtraStageMax = 2 * PBExtraStageResponse.GroupSize,
                ExtraStageList = { asleep.Select(no => new PBExtraStage { StageNo = no, UserRecord = no is 20 or 24 ? 3 : 9 }) },
            };
            return SampleGame.Show<HomeChallengeMain>();
        }
    }
}
