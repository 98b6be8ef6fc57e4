/*
 * Plays the count for 5, one of the numbers that have an animation.
 */
namespace Zorpa;

public partial class InGameBubbleCount
{
    public static class Sample
    {
        public static InGameBubbleCount Default() => SampleGame.Show<InGameBubbleCount>(count => count.PlayEffect(5));
    }
}
