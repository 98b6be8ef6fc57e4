/*
 * Finds and calls a component's method when a clip passes a certain moment. IsIn decides whether
 * the moment is due, and Make calls the first component that has the method.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Zorpa.Engine;

/// <summary>A method of a component that is called at a moment of a clip.</summary>
internal sealed class ClipCall(string of, string method, float at)
{
    /// <summary>
    /// Shared by all calls; a null is kept too, so a failed search isn't repeated.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), MethodInvoker?> Methods = new();

    public float At => at;

    /// <summary>Whether its moment, in one round or another, lies in a stretch of time.</summary>
    public bool IsIn(double from, double until, Clip clip)
    {
        // The first round's moment not before from: at 0.5 in a clip of 2 s, from 3 gives 4.5.
        // Since until is excluded, stretches that join never call twice.
        var moment = clip.Repeats && from > at ? at + Math.Ceiling((from - at) / clip.Length) * clip.Length : at;
        return moment >= from && moment < until;
    }

    public void Make(Animator animator)
    {
        if (Rig.Seek(animator.Object, of) is { } thing)
        {
            foreach (var component in thing.Components)
            {
                if (!component.Exists() || Methods.GetOrAdd((component.GetType(), method), Find) is not { } found) continue;
                Invoke(found, component);
                return;
            }
        }
        animator.Complain($"found no public method {method}() on a component of \"{of}\" to call.");
    }

    private static void Invoke(MethodInvoker method, Component component)
    {
        try
        {
            method.Invoke(component);
        }
        catch (Exception error)
        {
            component.Host.Log.Error(component, error);
        }
    }

    private static MethodInvoker? Find((Type Type, string Name) wanted) =>
        wanted.Type.GetMethod(wanted.Name, Type.EmptyTypes) is { } method ? MethodInvoker.Create(method) : null;
}
