namespace Zorpa;

/// <summary>Leads developers to their tools, wherever they are in the game.</summary>
public sealed class Workshop : Overlay
{
    private const int Width = 300, Height = 48, Gap = 8;

    /// <summary>Tools with a scene of their own. The command line opens them by these names, too.</summary>
    private static readonly string[] Scenes = ["BundleTestScene", "HomeDeviceTest", "OstrelSDKSample"];

    private bool _isOpen;

    /// <summary>From now on there is a button for it in every scene.</summary>
    public static void Open() => Host.Current.Scenes.Keep(new SceneObject("Workshop").Add<Workshop>().Object);

    /// <summary>The tools keep another place free for the button than the game.</summary>
    private static bool IsInTool =>
        Scenes.Any(scene => SceneManager.GetCurrentSceneName().StartsWith(scene, StringComparison.OrdinalIgnoreCase));

    protected override void Draw()
    {
        var (right, y) = ((int)Size.X, IsInTool ? 250 : (int)Size.Y - 356);
        if (Button(new PixelRect(right - 92, y, 84, 40), _isOpen ? "Close" : "Tools")) _isOpen = !_isOpen;
        if (!_isOpen) return;
        var tools = Tools().ToList();
        var height = tools.Count * (Height + Gap) + Gap;
        Panel(new PixelRect(right - Width - 8, y - height - Gap, Width, height), () =>
        {
            for (var i = 0; i < tools.Count; i++)
                if (Button(new PixelRect(Gap, Gap + i * (Height + Gap), Width - 2 * Gap, Height), tools[i].Name)) Use(tools[i].Open);
        });
    }

    private static IEnumerable<(string Name, Action Open)> Tools()
    {
        if (Game.HasInstance()) return [("Matches", ToggleMatches), ("Gauges", ToggleGauges)];
        var tools = Scenes.Select(scene => (scene, (Action)(() => Enter(scene))));
        if (SceneManager.IsHomeScene) return tools.Prepend(("Command", () => UIManager.ShowUI<HomeCheat>()));
        return SceneManager.IsOstrelScene ? tools : tools.Append(("Back to the title", AppDirector.GotoLogin));
    }

    private void Use(Action open)
    {
        _isOpen = false;
        open();
    }

    private static void ToggleMatches()
    {
        if (Host.Current.Scenes.Find<InGameDebug>() is { } open) open.Object.Destroy();
        else new SceneObject(nameof(InGameDebug), Game.Instance.Object).Add<InGameDebug>();
    }

    private static void ToggleGauges()
    {
        if (UIManager.IsActivated<InGameDebugUI>()) UIManager.CloseUI<InGameDebugUI>();
        else UIManager.ShowGaugeCount();
    }

    private static void Enter(string scene)
    {
        AppDirector.ResetBasicDatas();
        UIManager.ResetUiInstance();
        Host.Current.Scenes.Load(scene);
    }
}
