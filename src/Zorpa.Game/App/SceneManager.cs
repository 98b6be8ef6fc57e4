namespace Zorpa;

/// <summary>Leads from scene to scene.</summary>
[Later("switching scenes")]
public sealed class SceneManager : Singleton<SceneManager>
{
    public static bool IsHomeScene => Host.Current.Scenes.Active.Name == "HomeScene";

    public static bool IsLoginScene => Host.Current.Scenes.Active.Name is "OstrelScene" or "LoginScene";

    public static bool IsIngameScene => Host.Current.Scenes.Active.Name is "InGameScene" or "ReplayGameScene" or "AutoTest";
}
