/*
 * Gives the runtime's untyped weak reference a typed target, with conversions from and to the
 * object itself.
 */
namespace Zorpa;

/// <summary>Knows an object without keeping it.</summary>
public sealed class WeakReference<T>(T? target, bool trackResurrection) : WeakReference(target, trackResurrection) where T : class
{
    public WeakReference(T? target) : this(target, false) { }

    public new T? Target
    {
        get => (T?)base.Target;
        set => base.Target = value;
    }

    /// <summary>
    /// Refuses null, whereas the constructor takes it.
    /// </summary>
    public static implicit operator WeakReference<T>(T target)
    {
        ArgumentNullException.ThrowIfNull(target);
        return new WeakReference<T>(target);
    }

    /// <summary>
    /// Null for a missing reference as well as for a collected target.
    /// </summary>
    public static implicit operator T?(WeakReference<T>? reference) => reference?.Target;
}
