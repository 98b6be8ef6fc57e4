namespace Zorpa.Engine;

/// <summary>
/// Something that gives interface elements their place or size at the end of a step. The axes are 0 across, 1 down.
/// </summary>
public abstract class LayoutPart : Component
{
    private protected LayoutPart() { }

    /// <summary>Rises from the outside in.</summary>
    internal int Rank { get; private set; }

    /// <summary>Finds out how much room is needed; everything below has done so already.</summary>
    internal abstract void Measure(int axis);

    /// <summary>Gives out the room there is; everything above has done so already.</summary>
    internal virtual void Place(int axis) { }

    /// <summary>The next <see cref="Place"/> does its work even when nothing seems to have changed.</summary>
    internal virtual void Forget() { }

    internal void FindRank()
    {
        // What fits an element to its content asks the layout on the same object first, so it ranks outside of it.
        Rank = this is FitContent ? 0 : 1;
        for (var above = Object.Parent; above is not null; above = above.Parent) Rank += 2;
    }

    protected override void OnEnabled()
    {
        Forget();
        Host.Layouts.Add(this);
    }

    protected override void OnDisabled() => Host.Layouts.Remove(this);
}
