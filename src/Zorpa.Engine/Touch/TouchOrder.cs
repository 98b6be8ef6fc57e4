namespace Zorpa.Engine;

/// <summary>What lies in front for a finger: all of the interface, then the world, each as it is drawn.</summary>
internal readonly record struct TouchOrder(bool IsInterface, DrawingOrder Drawing) : IComparable<TouchOrder>
{
    public int CompareTo(TouchOrder other) =>
        IsInterface != other.IsInterface ? IsInterface.CompareTo(other.IsInterface) : Drawing.CompareTo(other.Drawing);

    public static TouchOrder Of(ITouchable thing)
    {
        var painter = thing.Object.Host.Painter;
        return new TouchOrder(StandsInArea(thing.Object), thing is TouchShape shape ? painter.OrderOf(shape) : painter.OrderOf((Drawable)thing));
    }

    private static bool StandsInArea(SceneObject thing)
    {
        var place = thing;
        while (place is { Area: null }) place = place.Parent;
        return place is not null;
    }
}
