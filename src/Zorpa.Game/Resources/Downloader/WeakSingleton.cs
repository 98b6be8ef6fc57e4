namespace Zorpa;

/// <summary>What belongs to the downloads of one scene.</summary>
public abstract class WeakSingleton<T> : SingletonSceneObject<T> where T : Component, new()
{
    /// <summary>Never makes one.</summary>
    public static bool IsExist => HasInstance();
}
