/*
 * Fills the holder straight from the first six or three ball ids, without its own Show, so no
 * callback is set here.
 */
namespace Zorpa;

public partial class BubbleChangeHolder
{
    public static class Sample
    {
        public static BubbleChangeHolder Default() => Open(6);

        public static BubbleChangeHolder Few() => Open(3);

        private static BubbleChangeHolder Open(int colours) => SampleGame.Show<BubbleChangeHolder>(holder =>
            holder.Fill([.. CharacterManager.GetBubbleBallIds().Take(colours).Select(id => QuentaResources.Bubble(id)!)]));
    }
}
