namespace Zorpa.Engine;

/// <summary>What lies in front for a finger: all of the interface, then the world, each as it is drawn.</summary>
internal readonly record struct TouchOrder(bool IsInterface, DrawingOrder Drawing) : IComparable<TouchOrder>
{
    public int CompareTo(TouchOrder other) =>
        IsInterface != other.IsInterface ? IsInterface.CompareTo(other.IsInterface) : Drawing.CompareTo(other.Drawing);

    public static TouchOrder Of(SceneObject thing) => new(HasAreaAbove(thing), DrawingOf(thing));

    /// <summary>A shape without a picture of its own lies where its parts are drawn, or the nearest picture above it.</summary>
    private static DrawingOrder DrawingOf(SceneObject thing)
    {
        var painter = thing.Host.Painter;
        if (thing.Get<Drawable>() is { } own) return painter.OrderOf(own);
        Drawable? near = thing.Find<Drawable>();
        for (var above = thing.Parent; near is null && above is not null; above = above.Parent) near = above.Get<Drawable>();
        var order = near is null ? default : painter.OrderOf(near);
        return order with { Z = thing.Transform.Position.Z, Tree = thing.TreeIndex };
    }

    private static bool HasAreaAbove(SceneObject thing)
    {
        for (SceneObject? place = thing; place is not null; place = place.Parent)
            if (place.Area is not null) return true;
        return false;
    }
}
