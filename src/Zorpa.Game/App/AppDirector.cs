using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Owns the player and leads the game as a whole.</summary>
public sealed partial class AppDirector : Singleton<AppDirector>
{
    /// <summary>Null until somebody has signed in.</summary>
    public static Player? Player
    {
        get => Shared.Player;
        set => Shared.Player = value;
    }

    /// <summary>The player is at the store's till. Whoever leaves the game for that comes back to the same place.</summary>
    public static bool IsBillingBusy { get => Shared.IsBillingBusy; set => Shared.IsBillingBusy = value; }

    private static State Shared => Host.Current.Service<State>();

    /// <summary>Starts what the game needs all along. Texts are read anew each time, in the language that is set now.</summary>
    public static void Begin()
    {
        if (HasInstance()) ResetLocalizator();
        else _ = Instance;
    }

    public static void ResetLocalizator()
    {
        if (HasInstance()) Localizator.Init();
    }

    protected override void OnCreated()
    {
        Host.Display.FrameRate = Setting.FrameRate;
        Host.Display.StaysAwake = true;
        Localizator.Init();
        TuneService.Instance.Init();
        QuentaResources.Init();
        QualityManager.Init();
        Host.Log.Written += OnLogged;
        Host.Paused += OnPaused;
        Host.FocusChanged += OnFocusChanged;
        Host.Scenes.Loaded += OnLoadedScene;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        QuentaResources.Uninit();
        Host.Log.Written -= OnLogged;
        Host.Paused -= OnPaused;
        Host.FocusChanged -= OnFocusChanged;
        Host.Scenes.Loaded -= OnLoadedScene;
    }

    /// <summary>Those who look after the game hear of every error, with the way that it took.</summary>
    private static void OnLogged(LogLevel level, string text)
    {
        if (level != LogLevel.Error) return;
        var way = text.IndexOf("\n   at ", StringComparison.Ordinal);
        var (message, location) = way < 0 ? (text, "") : (text[..way], text[way..].Trim());
        OstrelService.VulmLog(VulmServiceLogType.VulmServiceLogError, message, "", location);
    }

    private sealed class State
    {
        public Player? Player { get; set; }
        public bool IsBillingBusy { get; set; }
        public bool IsApplicationPaused { get; set; }

        /// <summary>When the login that is being refreshed was sent; null while none is.</summary>
        public double? RefreshedSince { get; set; }

        public string LatestVersion { get; set; } = "0.0.0";
        public string MarketAppLink { get; set; } = BuildSetting.Read("StorePage");
        public string MarketBrowserLink { get; set; } = "";
    }
}
