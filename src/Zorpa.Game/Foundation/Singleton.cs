namespace Zorpa;

/// <summary>
/// A manager of which the running game has one: found or made when first asked for, and kept from scene to scene.
/// </summary>
public abstract class Singleton<T> : Component where T : Component, new()
{
    private static State Current => Host.Current.Service<State>();

    /// <summary>Null once it was destroyed, which happens when the game ends.</summary>
    public static T Instance
    {
        get
        {
            var (state, host) = (Current, Host.Current);
            if (state.IsOver)
            {
                host.Log.Warning(null, $"[Singleton] Instance '{typeof(T)}' already destroyed on application quit. Won't create again - returning null.");
                return null!;
            }
            if (state.Instance.Exists()) return state.Instance;

            var found = host.Scenes.FindAll<T>();
            state.Instance = found.FirstOrDefault();
            if (found.Count > 1)
            {
                host.Log.Error(null, "[Singleton] Something went really wrong  - there should never be more than 1 singleton! Reopening the scene might fix it.");
                return found[0];
            }
            state.Instance ??= new SceneObject($"_{typeof(T)}").Add<T>();
            host.Scenes.Keep(state.Instance.Object);
            return state.Instance;
        }
    }

    /// <summary>Never makes one.</summary>
    public static bool HasInstance() => Current.Instance.Exists();

    /// <summary>For a type that is placed in scenes: true when there is one already, and this one goes.</summary>
    protected bool _IsExistInstanceDuringCreation()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return true;
        }
        Current.Instance = Object.Get<T>();
        Host.Scenes.Keep(Object);
        return false;
    }

    protected override void OnDestroyed() => MarkQuitting();

    /// <summary>From here on nobody gets a new one. A surplus one that goes changes nothing.</summary>
    protected virtual void MarkQuitting() => Current.IsOver |= Current.Instance == this;

    private sealed class State
    {
        public T? Instance { get; set; }
        public bool IsOver { get; set; }
    }
}
