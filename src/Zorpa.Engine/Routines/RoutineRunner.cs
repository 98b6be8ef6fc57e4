/*
 * Keeps the running routines and lets them go on when their waits are over. Start runs a routine
 * to its first wait; later Step, Attend and EndOfStep walk the same list, each for its own kind of
 * wait. A routine that ends takes itself off through Remove.
 */
using System.Collections;

namespace Zorpa.Engine;

/// <summary>All routines of a host, in the order in which they were started.</summary>
internal sealed class RoutineRunner
{
    private readonly LiveList<Routine> _running = new();

    /// <summary>Whose routines rest, and since when.</summary>
    private readonly Dictionary<Component, Wait.Since> _resting = [];

    internal RoutineRunner(Host host) => Host = host;

    internal Host Host { get; }

    /// <summary>
    /// Routine reads this when it yields a wait for the end of a step: in step 7 that means the end
    /// of 7, but while 7 is already ending, that of 8.
    /// </summary>
    internal bool IsEndingStep { get; private set; }

    /// <summary>Runs to the first wait before it returns. An inactive owner gets a routine that has ended.</summary>
    internal Routine Start(Component? owner, IEnumerator steps)
    {
        var routine = new Routine(this, owner, steps);
        if (owner is not null && !(owner.Exists() && owner.Object.IsActiveInTree))
        {
            if (owner.Exists()) Host.Log.Warning(owner, "can't run a routine while it is inactive; activate the object first.");
            routine.Stop();
            return routine;
        }
        // Listed before it first runs, so that one ending at once can take itself off again.
        _running.Add(routine);
        routine.GoOn();
        return routine;
    }

    internal void StopAll(Component? owner)
    {
        foreach (var routine in _running)
            if (routine.Owner == owner) routine.Stop();
    }

    internal void Stop(Component owner, IEnumerator steps)
    {
        foreach (var routine in _running)
            if (routine.Owner == owner && routine.Steps == steps) routine.Stop();
    }

    internal void Remove(Routine routine) => _running.Remove(routine);

    /// <summary>
    /// A second call while the owner rests keeps the first moment, so the whole rest counts.
    /// </summary>
    internal void Rest(Component owner) => _resting.TryAdd(owner, Wait.Since.Now(Host.Clock));

    internal void Wake(Component owner)
    {
        if (!_resting.Remove(owner, out var rest)) return;
        foreach (var routine in _running)
            if (routine.Owner == owner) routine.LeaveOut(rest);
    }

    internal bool IsResting(Component? owner) => owner is not null && _resting.ContainsKey(owner);

    internal void Step() => GoOn(endOfStep: false);

    /// <summary>Between two steps, for those who wait for an answer.</summary>
    internal void Attend()
    {
        // The next step's number, because a wait begun in step 7 is not due before 8 and would
        // otherwise be passed over here.
        foreach (var routine in _running)
            if (routine.WaitsForAnswer && routine.IsDue(Host.Clock, Host.Clock.Step + 1)) routine.GoOn();
    }

    internal void EndOfStep()
    {
        IsEndingStep = true;
        GoOn(endOfStep: true);
        IsEndingStep = false;
    }

    private void GoOn(bool endOfStep)
    {
        foreach (var routine in _running)
            if (routine.WaitsForEndOfStep == endOfStep && routine.IsDue(Host.Clock, Host.Clock.Step)) routine.GoOn();
    }
}
