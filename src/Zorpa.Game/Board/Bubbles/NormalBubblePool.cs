namespace Zorpa;

/// <summary>The bubbles of one colour.</summary>
public sealed class NormalBubblePool<T>(BubbleID bubbleHash, int count, Func<T> createFunc)
    : SceneObjectPool<T>(count, createFunc) where T : class
{
    public BubbleID BubbleHash => bubbleHash;
}
