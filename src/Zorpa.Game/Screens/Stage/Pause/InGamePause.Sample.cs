/*
 * Opens the pause on a sample stage, chosen first because OnShow reads its number and kind from
 * StageManager.
 */
namespace Zorpa;

public partial class InGamePause
{
    public static class Sample
    {
        public static InGamePause Default()
        {
            SampleStage.Choose();
            return SampleGame.Show<InGamePause>();
        }

        public static InGamePause Ladder()
        {
            SampleStage.Climb();
            return SampleGame.Show<InGamePause>();
        }
    }
}
