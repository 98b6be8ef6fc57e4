using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>A thing's place, size or angles on their way. It ends silently when the thing is gone.</summary>
internal sealed record Motion(SceneObject? Thing, MotionProperty Property, Vector3 To, float Seconds)
{
    /// <summary>Where it starts, if not where the thing is when its time comes.</summary>
    public Vector3? From { get; init; }

    /// <summary>The share of the way after a share of the time.</summary>
    public Func<float, float> Timing { get; init; } = static share => share;

    public float Delay { get; init; }

    /// <summary>The delay eats up the beginning of the motion.</summary>
    public bool RunsWhileDelayed { get; init; }

    public Action? Callback { get; init; }

    public IEnumerator Run()
    {
        var watch = new GameWatch();
        if (Delay > 0)
        {
            yield return Util.WaitForSeconds(Delay);
            if (!RunsWhileDelayed) watch = new GameWatch();
        }
        if (!Thing.Exists()) yield break;

        var from = From ?? Property.Get(Thing.Transform);
        while (!watch.HasPassed(Seconds))
        {
            Property.Set(Thing.Transform, Vector3.Lerp(from, To, Math.Clamp(Timing(watch.ShareOf(Seconds)), 0, 1)));
            yield return null;
            if (!Thing.Exists()) yield break;
        }
        Property.Set(Thing.Transform, To);
        Callback?.Invoke();
    }
}
