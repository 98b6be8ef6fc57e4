namespace Zorpa;

/// <summary>Gives the back key to one object alone: the one that was enabled last among all that have such a handler.</summary>
public sealed class GlobalKeyHandler : Component
{
    private readonly List<Action> _escapeActions = [];

    private Focus Shared => Host.Service<Focus>();

    public void AddKeyEscapeDelegate(Action action) => _escapeActions.Add(action);

    public void SubKeyEscapeDelegate(Action action) => _escapeActions.Remove(action);

    protected override void OnEnabled()
    {
        if (Shared.Stack.LastOrDefault() != Object) Shared.Stack.Add(Object);
    }

    protected override void OnDisabled()
    {
        var mine = Shared.Stack.LastIndexOf(Object);
        if (mine < 0) return;
        if (mine < Shared.Stack.Count - 1) Host.Log.Warning(this, $"PopStack found mine i={mine}");
        Shared.Stack.RemoveAt(mine);
    }

    protected override void OnUpdate()
    {
        if (!Host.Touches.WasBackPressed || Shared.LastPress == Host.Clock.Step || Shared.Stack.LastOrDefault() != Object) return;
        // Whoever closes leaves the key to the next one, but not the same press.
        Shared.LastPress = Host.Clock.Step;
        foreach (var action in _escapeActions.ToArray()) action();
    }

    private sealed class Focus
    {
        /// <summary>Oldest first; the last one has the key.</summary>
        public List<SceneObject> Stack { get; } = [];

        /// <summary>The step in which somebody took it.</summary>
        public long LastPress { get; set; } = -1;
    }
}
