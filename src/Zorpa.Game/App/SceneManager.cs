using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>Leads from scene to scene, behind a cover.</summary>
public sealed partial class SceneManager : Singleton<SceneManager>
{
    public static void LoadOstrelScene() => LoadScene(Scene.OSTREL_SCENE, LoadingFlag.DEFAULT);

    public static void LoadLoginScene()
    {
        QualityManager.Init();
        LoadScene(Scene.LOGIN_SCENE, LoadingFlag.DEFAULT);
    }

    public static void LoadResourceDownloadScene()
    {
        if (Destination != Scene.RESOURCE_DOWNLOAD_SCENE) LoadScene(Scene.RESOURCE_DOWNLOAD_SCENE, LoadingFlag.NONE);
    }

    public static void LoadIntroScene() => LoadScene(Scene.INTRO_SCENE, LoadingFlag.DEFAULT);
    public static void LoadSecondIntroScene() => LoadScene(Scene.INTRO_SECOND_SCENE, LoadingFlag.DEFAULT);
    public static void LoadGameScene() => LoadScene(Scene.GAME_SCENE, LoadingFlag.DEFAULT);
    public static void LoadReplayGameScene() => LoadScene(Scene.REPLAY_SCENE, LoadingFlag.DEFAULT);

    public static void LoadHomeScene(LoadingFlag flag)
    {
        if (Destination == Scene.HOME_SCENE) return;
        if (IsIngameScene) Game.OnCloseGameScene();
        LoadScene(Scene.HOME_SCENE, flag);
    }

    /// <param name="options">For the cover, such as the screen that it opens at home: <see cref="Table"/> makes them.</param>
    public static void LoadHomeScene(LoadingFlag flag, LoadingHash? options)
    {
        if (Destination == Scene.HOME_SCENE) return;
        if (IsIngameScene) Game.OnCloseGameScene();
        ReplayRecorder.RecordQuit();
        LoadScene(Scene.HOME_SCENE, flag, options);
    }

    /// <summary>Beside the scene that is there, without a cover.</summary>
    public static void LoadSkillPreviewScene() => Host.Current.Scenes.Load(Scene.SKILLPREVIEW_SCENE, adding: true);

    /// <summary>For screens that the cover opened at home: what happens there at every entry follows when they close, once.</summary>
    public static void OpenedUICloseCallback()
    {
        if (IsHomeScene && !TownGates.Current.HasWelcomed) HomeToDo.Start(isSpotCinematic: true);
    }

    protected override void OnCreated() => Host.Scenes.Loaded += OnLoadedScene;

    protected override void OnDestroyed()
    {
        Host.Scenes.Loaded -= OnLoadedScene;
        base.OnDestroyed();
    }

    private static void OnLoadedScene(LoadedScene scene, bool isAdded)
    {
        if (isAdded) return;
        UIManager.UpdateCamera();
        HideServerConnectEffect();
    }
}
