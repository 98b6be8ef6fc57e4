using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Shows a trace until it is over, when the object that made it is gone or back in its pool.</summary>
internal sealed class Leftover : Drawable
{
    private Trace _trace = null!;

    internal override bool StaysInWorld => true;
    internal override Bounds Extent => View.Everywhere;

    /// <summary>
    /// It looks as it did, at the same place in the order of the world. It stands at the top of the scene: what was
    /// above the object may be gone too, and whoever counts children there must not find a new one.
    /// </summary>
    public static void Leave(Drawable source, Trace trace)
    {
        if (trace.IsOver || source.Object.Scene is not { } scene) return;
        var thing = SceneObject.Detached("Leftover", source.Host);
        var leftover = thing.Add<Leftover>();
        leftover._trace = trace;
        leftover.Take(source);
        scene.Adopt(thing);
    }

    internal override void Draw(Brush brush) => _trace.Draw(brush);

    protected override void OnLateUpdate()
    {
        if (_trace.IsOver) Object.Destroy();
    }

    private void Take(Drawable source)
    {
        var place = source.Place;
        while (place.Group is { } group) place = group.Place;
        DrawingLayer = DrawingLayers.Names[place.Layer];
        Order = place.Order;
        Transform.LocalPosition = new Vector3(0, 0, place.Z);
        Tint = source.Tint * source.Around.Tint;
        (IsGrey, Light, IsAdditive) = (source.IsGrey, source.Light, source.IsAdditive);
    }
}
