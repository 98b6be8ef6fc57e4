namespace Zorpa;

/// <summary>
/// One thing that happens at a moment of a bubble's life. All bubbles of a kind share it, so it remembers nothing.
/// </summary>
public class BaseBubbleComponent : IBubbleComponent
{
    public virtual void DoAction(Bubble bubble, object?[] args) { }

    /// <summary>Most moments begin with the seconds until what they tell of is seen.</summary>
    protected static float DelayOf(object?[] args) => args is [float delay, ..] ? delay : 0;
}
