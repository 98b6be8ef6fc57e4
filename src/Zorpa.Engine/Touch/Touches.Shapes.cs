using System.Numerics;

namespace Zorpa.Engine;

public sealed partial class Touches
{
    private readonly Touchables _touchables;
    private readonly Overlaps _overlaps = new();

    /// <summary>All running shapes that cover a point of the world, the foremost first.</summary>
    public List<TouchShape> ShapesAt(Vector3 world) => ForemostFirst(_overlaps.FindAll(shape => shape.Contains(world)));

    /// <summary>All other running shapes that overlap this one, the foremost first.</summary>
    public List<TouchShape> ShapesOn(TouchShape shape) =>
        ForemostFirst(_overlaps.FindAll(other => other != shape && other.Overlaps(shape)));

    internal void Add(ITouchable thing)
    {
        _touchables.Add(thing);
        if (thing is TouchShape shape) _overlaps.Add(shape);
    }

    internal void Remove(ITouchable thing)
    {
        _touchables.Remove(thing);
        if (thing is TouchShape shape) _overlaps.Remove(shape);
    }

    private static List<TouchShape> ForemostFirst(List<TouchShape> shapes)
    {
        shapes.Sort((one, other) => TouchOrder.Of(other).CompareTo(TouchOrder.Of(one)));
        return shapes;
    }
}
