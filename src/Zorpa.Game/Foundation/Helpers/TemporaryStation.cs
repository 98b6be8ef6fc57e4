namespace Zorpa;

/// <summary>Hands a value on to whoever comes next: it can be taken once.</summary>
public static class TemporaryStation
{
    private static Shelf Waiting => Host.Current.Service<Shelf>();

    /// <summary>A value that still waits under the key stays.</summary>
    public static void Regist<T>(TemporaryKey key, T value)
    {
        if (!Waiting.TryAdd(key, value)) Debug.LogWarning("Register key was already existed!");
    }

    public static T? Get<T>(TemporaryKey key)
    {
        if (Waiting.Remove(key, out var value)) return (T?)value;
        Debug.LogError("Register key was not existed!");
        return default;
    }

    private sealed class Shelf : Dictionary<TemporaryKey, object?>;
}
