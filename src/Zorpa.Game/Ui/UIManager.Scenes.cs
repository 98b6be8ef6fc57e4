using PB.Enum;

namespace Zorpa;

/// <summary>The screens that each scene begins with.</summary>
public sealed partial class UIManager
{
    /// <summary>Title, login and intro begin with no screens at all.</summary>
    public static void OnLoadIntro()
    {
        RemoveManager();
        ResetUiInstance();
    }

    /// <param name="isPreview">True when the player comes back from the preview of a skill.</param>
    public static void OnLoadHome(bool isPreview = false)
    {
        if (!SceneManager.IsHomeScene) return;
        OnUnloadSkillPreview();
        ResetUiInstance();
        LoadDefaultHomeUI();
        Prepare(UISet.HomeAhead);
        if (!isPreview)
        {
            GetUI<HomeCharacterList>()?.OnHomeLoaded();
            BeginStates();
        }
        foreach (var screen in AllScreens) screen.OnLoadHome();
    }

    public static void LoadDefaultHomeUI() => Open(UISet.Home);

    public static void OnLoadInGame()
    {
        if (!SceneManager.IsIngameScene) return;
        ResetUiInstance();
        Open(UISet.InGame);
        var isVeryFirst = StageManager.GetStageType().IsTutorial(StageManager.GetStageNum());
        Prepare(UISet.InGameAhead, except: isVeryFirst ? typeof(InGamePause) : null);
        BeginStates();
        foreach (var screen in AllScreens) screen.OnLoadIngame();
    }

    public static void OnLoadAutoGame()
    {
        ResetUiInstance();
        Open(UISet.AutoGame);
        Prepare(UISet.AutoGameAhead);
        foreach (var screen in AllScreens) screen.OnLoadIngame();
    }

    public static void PreLoad()
    {
        Prepare(UISet.PreLoad);
        PreLoadIntro();
    }

    public static void PreLoadIntro() => Prepare(UISet.PreLoadIntro);

    /// <summary>A copy, because a screen may make others meanwhile.</summary>
    private static BaseUI[] AllScreens => Instance?.Screens.ToArray() ?? [];

    private static void Open(UISet set)
    {
        foreach (var screen in TemplatesOf(set)) ShowUIByName(screen.Object.Name);
    }

    /// <summary>Makes them ahead of use and leaves them closed.</summary>
    private static void Prepare(UISet set, Type? except = null)
    {
        foreach (var screen in TemplatesOf(set))
            if (screen.GetType() != except) Make(screen.Object.Name)?.PreAddUI();
    }

    /// <summary>The screens of a set as their templates describe them, in their order.</summary>
    private static IEnumerable<BaseUI> TemplatesOf(UISet set) =>
        QuentaResources.UI_ComingWith<BaseUI>($"{set}").Where(screen => screen.ComesWith.Contains(set)).OrderBy(screen => screen.Order);

    /// <summary>The plain set of the scene is what everything goes back to.</summary>
    private static void BeginStates()
    {
        ClearState();
        PushState();
    }
}
