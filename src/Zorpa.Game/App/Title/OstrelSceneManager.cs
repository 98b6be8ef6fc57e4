using System.Collections;

namespace Zorpa;

/// <summary>The title: whoever starts the game, or has to start anew, goes through here into the town, one step after the other.</summary>
public sealed partial class OstrelSceneManager : Component
{
    /// <summary>Seconds for steps that the game can do without.</summary>
    private const float OptionalStepTime = 5;

    private State _state;

    public enum State
    {
        /// <summary>Only here the next step begins.</summary>
        READY_FOR_REQUEST,
        INIT_OSTREL,
        /// <summary>The player chooses how to sign in.</summary>
        READY_FOR_AUTHORIZE,
        AUTHORIZING,
        INIT_PUSH,
        INIT_SKARN,
        INIT_FACEBOOK,
        LOAD_SCENE,
        MAINTENANCE,
        CHECK_QJV,
        COMPLETE_CLIENT_INIT,
    }

    protected override void OnCreated()
    {
        // The language first, then the texts in it.
        Setting.Init();
        OstrelManager.InitConfiguration();
        Localizator.PreInit();
        AppDirector.Begin();
        Server.ResetAgent();
    }

    protected override void OnStarted()
    {
        Server.Cookie = "";
        AdjustService.Init();
        SceneManager.CompleteScenePrepare();
        UIManager.OnLoadIntro();
        UIManager.UpdateCamera();
        AssetBundleLoader.Init();
        Util.Run(SceneProgress());
    }

    private IEnumerator SceneProgress()
    {
        // Whoever has gone on by then hears the next place, and not the title.
        Util.Run(SoundManager.Init(() => Run(Util.Delay(() => SoundManager.PlayBgm(SoundManager.BGM_HOME), SplashTime))));
        yield return ShowSplashes();
        yield return ShowIntroVideo();
        if (!AppDirector.CheckNetworkState()) yield break;

        var isOver = false;
        using (LoadingManager.HoldServerConnectEffect())
        {
            yield return Do(State.INIT_OSTREL, StartPlatform);
            // Before the player's goods are counted.
            yield return Do(State.INIT_OSTREL, done => BillingUtil.BillingInitialize(_ => done()), OptionalStepTime);
            OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_SPLASH);
            AdjustService.SendEvent(AdjustService.Events.EVENT_OPEN);
            yield return Do(State.CHECK_QJV, done => OstrelManager.CheckNotice(done, done, () =>
            {
                isOver = true;
                done();
            }));
        }
        if (isOver) yield break;
        yield return LoginOstrel();
        yield return Do(State.INIT_PUSH, RegisterForPush, OptionalStepTime);
        yield return Do(State.INIT_SKARN, StartPromotions, OptionalStepTime);

        _state = State.COMPLETE_CLIENT_INIT;
        BanCheck.Run(GoToNextScene);
    }

    /// <summary>Waits until a step says that it is done. One that takes too long is left behind, if the game can do without it.</summary>
    private IEnumerator Do(State state, Action<Action> step, float limit = float.PositiveInfinity)
    {
        if (_state != State.READY_FOR_REQUEST) yield break;
        _state = state;
        var isDone = false;
        step(() => isDone = true);
        var end = Host.Clock.RealTime + limit;
        yield return Wait.Until(() => isDone || Host.Clock.RealTime >= end);
        _state = State.READY_FOR_REQUEST;
    }

    private static void StartPlatform(Action done)
    {
        if (OstrelManager.IsInitialized) done();
        else OstrelManager.InitOstrel(done);
    }

    private static void StartPromotions(Action done)
    {
        QuentaSKARN.OnSuccessInitializePromotionCallback += Tell;
        QuentaSKARN.Init();

        void Tell()
        {
            QuentaSKARN.OnSuccessInitializePromotionCallback -= Tell;
            done();
        }
    }

    private static void RegisterForPush(Action done)
    {
        if (Sdk.ServiceManager.getInstance().getService<Sdk.PushService>() is not { } push)
        {
            done();
            return;
        }
        push.registerDeviceToken((isSuccess, error) =>
        {
            if (!isSuccess) Debug.LogError($"Error[{error?.getCode()}]: {error?.getMessage()}");
            done();
        }, true);
    }
}
