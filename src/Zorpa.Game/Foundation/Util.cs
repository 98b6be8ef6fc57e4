using System.Collections;

namespace Zorpa;

/// <summary>
/// Where loose work of a scene runs: routines and delayed actions that belong to no object. Leaving the scene ends them.
/// </summary>
public sealed partial class Util : SingletonSceneObject<Util>
{
    private static WaitsBySteps Waits => Host.Current.Service<WaitsBySteps>();

    /// <summary>Null while the game quits, when nothing starts any more.</summary>
    public static new Routine? Run(IEnumerator routine) => (Instance as Component)?.Run(routine);

    /// <summary>The action follows when the routine has ended.</summary>
    public static void Run(IEnumerator routine, Action? action) => Run(RunWithAction(routine, action));

    public static void DelayedAction(Action action, float time) => Run(Delay(action, time));

    public static void DelayedActionWithObj(Action<object?> action, object? obj, float time) => Run(Delay(() => action(obj), time));

    /// <summary>Lengths that end in the same step share a wait: many are left to chance, and yet there are never many waits.</summary>
    public static Wait WaitForSeconds(float seconds)
    {
        var steps = MathF.Ceiling(seconds * Clock.StepsPerSecond - 0.5f);
        if (!Waits.TryGetValue(steps, out var wait)) Waits.Add(steps, wait = Wait.Seconds(steps / Clock.StepsPerSecond));
        return wait;
    }

    public static void Stop(IEnumerator routine)
    {
        if (HasInstance()) Instance?.StopRoutine(routine);
    }

    public static void Stop(Routine? routine) => routine?.Stop();

    /// <summary>To wait for a routine that may fail, which the log tells: who waits here goes on all the same.</summary>
    public static IEnumerator UntilOver(Routine? routine)
    {
        while (routine is { IsRunning: true }) yield return Wait.EndOfStep;
    }

    private static IEnumerator RunWithAction(IEnumerator routine, Action? action)
    {
        yield return Run(routine);
        action?.Invoke();
    }

    public static IEnumerator Delay(Action action, float time)
    {
        yield return WaitForSeconds(time);
        action();
    }

    private sealed class WaitsBySteps : Dictionary<float, Wait>;
}
