using System.Collections.Concurrent;
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>Who wants which call of a step. Components that override nothing cost nothing.</summary>
internal sealed class StepList
{
    private static readonly ConcurrentDictionary<Type, Wishes> WishesOfType = new();

    private readonly LiveList<Component> _updates = new();
    private readonly LiveList<Component> _lateUpdates = new();
    private readonly Queue<Component> _starts = new();

    [Flags]
    private enum Wishes { None = 0, Update = 1, LateUpdate = 2, Start = 4 }

    /// <summary>Grows whenever a component begins or ceases to run, for those who keep what they found.</summary>
    public int Version { get; private set; }

    public void Change(Component component, bool runs)
    {
        Version++;
        var wishes = WishesOfType.GetOrAdd(component.GetType(), ReadWishes);
        if ((wishes & Wishes.Update) != 0) Change(_updates, component, runs);
        if ((wishes & Wishes.LateUpdate) != 0) Change(_lateUpdates, component, runs);
        if ((wishes & Wishes.Start) != 0 && runs && component.NeedsStart) _starts.Enqueue(component);
    }

    /// <summary>Runs after every part of a step that may have made something, so nothing is seen before it started.</summary>
    public void Start()
    {
        while (_starts.TryDequeue(out var component)) component.Start();
    }

    public void Update()
    {
        foreach (var component in _updates)
            if (component.Exists()) component.Call(Component.Moment.Update);
    }

    public void LateUpdate()
    {
        foreach (var component in _lateUpdates)
            if (component.Exists()) component.Call(Component.Moment.LateUpdate);
    }

    private static void Change(LiveList<Component> list, Component component, bool runs)
    {
        if (runs) list.Add(component);
        else list.Remove(component);
    }

    private static Wishes ReadWishes(Type type) =>
        (Overrides(type, "OnUpdate") ? Wishes.Update : 0)
        | (Overrides(type, "OnLateUpdate") ? Wishes.LateUpdate : 0)
        | (Overrides(type, "OnStarted") ? Wishes.Start : 0);

    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
