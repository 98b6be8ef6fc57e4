using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Everything that a finger can meet now, and what of it lies in front.</summary>
internal sealed class Touchables(Host host)
{
    private readonly HashSet<ITouchable> _running = [];

    public void Add(ITouchable thing) => _running.Add(thing);
    public void Remove(ITouchable thing) => _running.Remove(thing);

    /// <summary>
    /// The foremost thing at a point of the screen. Where that belongs to a group that is not interactive, the touch is
    /// for what the group stands in.
    /// </summary>
    public SceneObject? At(Vector2 screen)
    {
        if (host.MainCamera is not { } camera || !new Bounds(Vector2.Zero, host.Display.Size).Contains(screen)) return null;
        var world = camera.ScreenToWorld(screen);
        ITouchable? foremost = null;
        foreach (var thing in _running)
        {
            if (!thing.IsTouchable || !thing.Object.Exists() || !thing.Contains(world) || !IsInReach(thing.Object, world)) continue;
            if (foremost is null || TouchOrder.Of(thing).CompareTo(TouchOrder.Of(foremost)) > 0) foremost = thing;
        }
        return foremost is null ? null : OutsideOfLocked(foremost.Object);
    }

    /// <summary>Groups above may let touches pass, and masks hide what lies outside of them.</summary>
    private static bool IsInReach(SceneObject thing, Vector3 world)
    {
        for (var place = thing; place is not null; place = place.Parent)
        {
            if (place.Get<Group>() is { IsRunning: true, CatchesTouches: false }) return false;
            if (place != thing && place.Get<Mask>() is { IsRunning: true } mask && !mask.Covers(world)) return false;
        }
        return true;
    }

    private static SceneObject? OutsideOfLocked(SceneObject thing)
    {
        var outside = thing;
        for (var place = thing; place is not null; place = place.Parent)
            if (place.Get<Group>() is { IsRunning: true, IsInteractive: false }) outside = place.Parent;
        return outside;
    }
}
