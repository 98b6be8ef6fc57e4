namespace Zorpa.Engine;

/// <summary>What an object left in the world: it flies or fades on by itself, even without the object.</summary>
internal abstract class Trace
{
    /// <summary>True when nothing of it is seen any more.</summary>
    public abstract bool IsOver { get; }

    public abstract void Draw(Brush brush);
}
