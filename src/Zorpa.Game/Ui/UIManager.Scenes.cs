using System.Numerics;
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
        ResetUiInstance();
        ResetSkillPreviewCanvas();
        LoadDefaultHomeUI();
        Prepare<InGameMissionUI>();
        var characters = Prepare<HomeCharacterList>();
        if (!isPreview) characters?.OnHomeLoaded();
        Prepare<HomeSettingPopup>();
        if (!isPreview) BeginStates();
        foreach (var screen in AllScreens) screen.OnLoadHome();
    }

    public static void LoadDefaultHomeUI()
    {
        ShowUI<HomeTopBar>();
        ShowUI<HomeBtnMenu>();
        ShowUI<HomeBtnStage>();
        ShowUI<HomeSideButtons>();
        ShowUI<HomeHeartButton>();
    }

    public static void OnLoadInGame()
    {
        if (!SceneManager.IsIngameScene) return;
        ResetUiInstance();
        ShowUI<InGameTopBg>();
        if (!StageManager.GetStageType().IsTutorial(StageManager.GetStageNum())) Prepare<InGamePause>();
        BeginStates();
        foreach (var screen in AllScreens) screen.OnLoadIngame();
    }

    public static void OnLoadAutoGame()
    {
        ResetUiInstance();
        ShowUI<InGameTopBg>();
        ShowUI<InGameItem>();
        ShowUI<BubbleChangeHolder>();
        Prepare<StageClearSideEffect>();
        foreach (var screen in AllScreens) screen.OnLoadIngame();
    }

    /// <summary>The interface of the stage becomes a piece of the preview's small world.</summary>
    public static void OnLoadSkillPreview()
    {
        CloseAll();
        SetSkillPreviewCanvas();
    }

    public static void GoBackInGameScene()
    {
        if (!SceneManager.IsIngameScene) return;
        ResetSkillPreviewCanvas();
        ShowUI<InGameTopBg>();
    }

    public static void PreLoad()
    {
        Prepare<HomeTopBar>();
        Prepare<HomeBtnMenu>();
        Prepare<HomeBtnStage>();
        Prepare<HomeCharacterList>();
        Prepare<HomeStageProgress>();
        PreLoadIntro();
    }

    public static void PreLoadIntro() => Prepare<HomeEntryPopup>();

    /// <summary>A copy, because a screen may make others meanwhile.</summary>
    private static BaseUI[] AllScreens => Instance?.Screens.ToArray() ?? [];

    private static void SetSkillPreviewCanvas()
    {
        if (GetCanvasTransform(UICanvasType.INGAME_UI) is not { } canvas) return;
        canvas.Need<Canvas>().IsFixed = true;
        canvas.Transform.LocalPosition = Vector3.Zero;
    }

    private static void ResetSkillPreviewCanvas()
    {
        if (GetCanvasTransform(UICanvasType.INGAME_UI) is { } canvas) canvas.Need<Canvas>().IsFixed = false;
    }

    /// <summary>The plain set of the scene is what everything goes back to.</summary>
    private static void BeginStates()
    {
        ClearState();
        PushState();
    }
}
