namespace Zorpa;

/// <summary>Tells by name what happens on the screens: the class of whatever opens, or a <see cref="UIEvent"/>.</summary>
public static class UIEventManager
{
    private static State Current => Host.Current.Service<State>();

    public static void Notify(UIEvent uiEvent) => Notify(uiEvent.ToString());

    public static void Notify(string name)
    {
        Current.Event = name;
        if (Current.Callbacks.TryGetValue(name, out var callbacks)) callbacks();
    }

    /// <summary>True until the next event.</summary>
    public static bool IsUnderEvent(UIEvent uiEvent) => Current.Event == uiEvent.ToString();

    /// <summary>The name of the last event.</summary>
    public static string GetCurrentUI() => Current.Event;

    public static void AddObserverCallback(string name, Action callback) =>
        Current.Callbacks[name] = Current.Callbacks.GetValueOrDefault(name) + callback;

    private sealed class State
    {
        public string Event { get; set; } = "";
        public Dictionary<string, Action> Callbacks { get; } = [];
    }
}
