using System.Collections;
using VessaCorp.Skarn.Promotion;
using static Zorpa.SceneManager.SceneLoadingState;
using PromotionPhase = VessaCorp.Skarn.Promotion.Phase;

namespace Zorpa;

/// <summary>Shows what the server's people want players to see at certain places of the game.</summary>
public static class QuentaSKARN
{
    public delegate void OnSuccessInitializePromotionDelegate();

    /// <summary>Told at the end of each start. A failed one ends, too: without promotions the game goes on.</summary>
    public static event OnSuccessInitializePromotionDelegate? OnSuccessInitializePromotionCallback
    {
        add => Current.Ended += value;
        remove => Current.Ended -= value;
    }

    private static Start Current => Host.Current.Service<Start>();

    public static void Init()
    {
        var phase = PhaseOf(OstrelManager.Phase);
        PromotionManager.initialize(
            ZORPAConst.APP_ID, BuildSetting.Version, OstrelManager.UserKey, phase, new PromotionInitializeCallback());
    }

    /// <summary>Opens a <see cref="Placement"/>. Without a successful start nothing happens.</summary>
    public static void Trigger(string channel)
    {
        var language = Setting.Language == Setting.Languages.TAIWAN ? "zh-CN" : Setting.Language;
        if (Current.HasSucceeded) PromotionManager.triggerChannel(channel, language, null);
    }

    private static PromotionPhase PhaseOf(Sdk.Phase phase) => phase switch
    {
        Sdk.Phase.SandboxPhase => PromotionPhase.SANDBOX,
        Sdk.Phase.StagingPhase => PromotionPhase.STAGING,
        _ => PromotionPhase.RELEASE,
    };

    public static class Placement
    {
        public const string Start = "Start";
        public const string GameGuide = "GameGuide";
        public const string Terms = "Terms";
    }

    public sealed class PromotionInitializeCallback : InitializeCallback
    {
        public void onInitializeSuccess()
        {
            Current.HasSucceeded = true;
            Current.Ended?.Invoke();
        }

        public void onInitializeError(int errorCode, string errorMessage)
        {
            Debug.LogError($"Skarn InitializeError : {errorCode},{errorMessage}");
            Current.Ended?.Invoke();
        }
    }

    private sealed class Start
    {
        public Start() => PromotionManager.PageOpened += (url, title) => Util.Run(Open(url, title));

        public bool HasSucceeded { get; set; }
        public OnSuccessInitializePromotionDelegate? Ended { get; set; }

        /// <summary>The screens with which a scene begins close whatever was open before them.</summary>
        private static IEnumerator Open(string url, string title)
        {
            while (SceneManager.State is LOADING or WAIT_SCENE_PREPARE or UNCOVER) yield return null;
            HomeWebViewPopup.Open(url, title);
        }
    }
}
