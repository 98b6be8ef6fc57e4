namespace Zorpa;

/// <summary>
/// The root of something of which a scene has one. It goes with its scene; the next use finds the one that the new
/// scene brought, or makes it.
/// </summary>
public abstract class SingletonSceneObject<T> : Component where T : Component, new()
{
    private static Binding Bound => Host.Current.Service<Binding>();

    /// <summary>Null while the game quits.</summary>
    public static T Instance
    {
        get
        {
            if (Host.Current.IsQuitting) return null!;
            if (!HasInstance()) Bound.Reference = Util.GetSingletoneComponent<T>();
            return Bound.Reference!.Target!;
        }
    }

    /// <summary>Never makes one. False while the game quits, too.</summary>
    public static bool HasInstance() => !Host.Current.IsQuitting && (Bound.Reference?.Target.Exists() ?? false);

    /// <summary>Binds to the active one of the loaded scenes: for two scenes that are loaded side by side.</summary>
    public static void ResetInstance()
    {
        UnloadInstance();
        _ = Instance;
    }

    /// <summary>Lets go of the instance, which itself stays as it is.</summary>
    public static void UnloadInstance()
    {
        if (Bound.Reference is { } reference) reference.Target = null;
    }

    /// <summary>From here on this one is meant.</summary>
    protected static void Bind(T instance) => Bound.Reference = instance;

    private sealed class Binding
    {
        public WeakReference<T>? Reference { get; set; }
    }
}
