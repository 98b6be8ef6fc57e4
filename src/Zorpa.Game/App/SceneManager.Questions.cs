/*
 * Compares the name of the host's active scene with the names in Scene. A scene that was asked for
 * but isn't active yet doesn't count here; Destination looks ahead to it.
 */
namespace Zorpa;

/// <summary>Where the player is. A preview that stands beside a scene doesn't change that.</summary>
public sealed partial class SceneManager
{
    public static bool IsHomeScene => IsScene(Scene.HOME_SCENE);
    /// <summary>
    /// Replays and automatic tests count as play, too.
    /// </summary>
    public static bool IsIngameScene => GetCurrentSceneName() is Scene.GAME_SCENE or Scene.REPLAY_SCENE or Scene.INGAME_AUTO_SCENE;
    public static bool IsIntroScene => IsScene(Scene.INTRO_SCENE);
    public static bool IsResourceDownloadScene => IsScene(Scene.RESOURCE_DOWNLOAD_SCENE);
    public static bool IsSkillPreviewScene => IsScene(Scene.SKILLPREVIEW_SCENE);
    /// <summary>
    /// True for the title as well as the developers' sign-in.
    /// </summary>
    public static bool IsLoginScene => GetCurrentSceneName() is Scene.OSTREL_SCENE or Scene.LOGIN_SCENE;
    public static bool IsOstrelScene => IsScene(Scene.OSTREL_SCENE);

    public static string GetCurrentSceneName() => Host.Current.Scenes.Active.Name;

    public static bool IsScene(string name) => GetCurrentSceneName() == name;
}
