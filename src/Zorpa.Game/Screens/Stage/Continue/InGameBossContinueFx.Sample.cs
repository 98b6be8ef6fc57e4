/*
 * Shows the boss effect in a sample game and plays it with 5.
 */
namespace Zorpa;

public partial class InGameBossContinueFx
{
    public static class Sample
    {
        public static InGameBossContinueFx Default() =>
            SampleGame.Show<InGameBossContinueFx>(effect => effect.PlayContinueEffect(5));
    }
}
