namespace Zorpa;

/// <summary>Something of which a scene has one: found or made when first asked for, and gone with its scene.</summary>
public abstract class WeakSingleton<T> : Component where T : Component, new()
{
    private static Binding Bound => Host.Current.Service<Binding>();

    public static T Instance => Bound.Instance.Exists() ? Bound.Instance : Bound.Instance = Util.GetSingletoneComponent<T>();

    /// <summary>Never makes one.</summary>
    public static bool IsExist => Bound.Instance.Exists();

    private sealed class Binding
    {
        public T? Instance { get; set; }
    }
}
