namespace Zorpa;

/// <summary>The covers over whatever takes its time.</summary>
[Later("covers")]
public sealed class LoadingManager : Singleton<LoadingManager>
{
    public enum LoadingFlag { NONE, DEFAULT, OPENUI, SERVER, BILLING }

    public static bool IsLoadingActive => false;
    public static bool IsServerLoadingShow => false;

    /// <summary>
    /// A new <see cref="UIManager"/> is there. Covers that were made before lie on its PAUSE canvas already and live on.
    /// </summary>
    public static void Initialize() { }

    public void Init(LoadingFlag flag, Dictionary<string, object?>? table) { }

    public void Cover(LoadingFlag flag) { }

    public void Uncover(LoadingFlag flag) { }

    public void UncoverLoadingImageOnly(LoadingFlag flag) { }

    public void HideServerConnectEffect() { }
}
