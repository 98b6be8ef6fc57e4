using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Everything that a finger can meet now, and what of it lies in front.</summary>
internal sealed class Touchables(Host host)
{
    private readonly HashSet<ITouchable> _running = [];

    public void Add(ITouchable thing) => _running.Add(thing);
    public void Remove(ITouchable thing) => _running.Remove(thing);

    /// <summary>
    /// The foremost thing at a point of the screen: interface before world, later drawn before earlier drawn.
    /// Where that belongs to a group that is not interactive, the touch is for what the group stands in.
    /// </summary>
    public SceneObject? At(Vector2 screen)
    {
        if (host.Cameras.Count == 0) return null;
        var world = host.Cameras[^1].ScreenToWorld(screen);
        SceneObject? foremost = null;
        var front = default(TouchOrder);
        foreach (var thing in _running)
        {
            if (!thing.IsTouchable || !thing.Contains(world) || IsPassable(thing.Object)) continue;
            var order = TouchOrder.Of(thing.Object);
            if (foremost is null || order.CompareTo(front) > 0) (foremost, front) = (thing.Object, order);
        }
        return foremost is null ? null : OutsideOfLocked(foremost);
    }

    private static bool IsPassable(SceneObject thing)
    {
        for (var place = thing; place is not null; place = place.Parent)
            if (place.Get<Group>() is { IsRunning: true, CatchesTouches: false }) return true;
        return false;
    }

    private static SceneObject? OutsideOfLocked(SceneObject thing)
    {
        var outside = thing;
        for (var place = thing; place is not null; place = place.Parent)
            if (place.Get<Group>() is { IsRunning: true, IsInteractive: false }) outside = place.Parent;
        return outside;
    }
}
