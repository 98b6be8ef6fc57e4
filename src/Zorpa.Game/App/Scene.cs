namespace Zorpa;

/// <summary>The names of the game's scenes, which are templates of the bundle "scenes".</summary>
public static class Scene
{
    /// <summary>The title, where signing in happens.</summary>
    public const string OSTREL_SCENE = "OstrelScene";

    /// <summary>Where the game begins for developers; leads to their own way to sign in.</summary>
    public const string INIT_SCENE = "InitScene";

    /// <summary>The developers' own way to sign in.</summary>
    public const string LOGIN_SCENE = "LoginScene";

    public const string RESOURCE_DOWNLOAD_SCENE = "ResourceDownloadScene";

    /// <summary>Before stage 1.</summary>
    public const string INTRO_SCENE = "IntroScene";

    /// <summary>Before stage 2.</summary>
    public const string INTRO_SECOND_SCENE = "IntroSceneSecond";

    public const string HOME_SCENE = "HomeScene";
    public const string GAME_SCENE = "InGameScene";
    public const string REPLAY_SCENE = "ReplayGameScene";
    public const string INGAME_AUTO_SCENE = "AutoTest";

    /// <summary>Stands beside the scene it was opened from.</summary>
    public const string SKILLPREVIEW_SCENE = "SkillPreviewScene";
}
