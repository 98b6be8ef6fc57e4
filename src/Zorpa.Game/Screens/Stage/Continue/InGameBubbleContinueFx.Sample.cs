/*
 * Shows the bubble effect in a sample game and plays it with 5.
 */
namespace Zorpa;

public partial class InGameBubbleContinueFx
{
    public static class Sample
    {
        public static InGameBubbleContinueFx Default() =>
            SampleGame.Show<InGameBubbleContinueFx>(effect => effect.PlayContinueEffect(5));
    }
}
