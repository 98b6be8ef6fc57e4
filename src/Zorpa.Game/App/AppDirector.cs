namespace Zorpa;

/// <summary>Owns the player and leads the game as a whole.</summary>
[Later("starting the game's systems, pausing and resuming")]
public sealed partial class AppDirector : Singleton<AppDirector>
{
    /// <summary>Null until somebody has signed in.</summary>
    public static Player? Player
    {
        get => Host.Current.Service<SignedIn>().Player;
        set => Host.Current.Service<SignedIn>().Player = value;
    }

    /// <summary>Back to the title, which signs in again: the way out of everything that can't be mended on the spot.</summary>
    public static void GotoLogin()
    {
        TimeManager.RemoveAllTimer();
        ResetBasicDatas();
        Server.StopServerConnection();
        Host.Current.Clock.Scale = 1;
        SceneManager.LoadOstrelScene();
    }

    /// <inheritdoc cref="GotoLogin"/>
    public static void GotoIntro() => GotoLogin();

    public static void ResetBasicDatas()
    {
        if (EffectFactory.HasInstance()) EffectFactory.Instance.OnCloseGameScene();
        if (Util.HasInstance()) Util.Instance.StopRoutines();
        StageManager.ResetPreviousStageInfo();
        EventManager.ResetEventData();
    }

    public static void ResetLocalizator() => Localizator.Init();

    private sealed class SignedIn
    {
        public Player? Player { get; set; }
    }
}
