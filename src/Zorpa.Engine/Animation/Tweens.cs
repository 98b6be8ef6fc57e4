namespace Zorpa.Engine;

/// <summary>All running tweens of a host.</summary>
internal sealed class Tweens
{
    private readonly LiveList<Tween> _running = new();

    internal void Add(Tween tween) => _running.Add(tween);
    internal void Remove(Tween tween) => _running.Remove(tween);

    internal void Step()
    {
        foreach (var tween in _running) tween.Advance();
    }

    /// <summary>The one that began last has the say over a value.</summary>
    internal void Overtake(Tween newcomer)
    {
        foreach (var tween in _running) tween.GiveWayTo(newcomer);
    }

    internal void StopAll(SceneObject thing)
    {
        foreach (var tween in _running)
            if (tween.IsOf(thing)) tween.Stop();
    }
}
