using System.Collections;

namespace Zorpa;

/// <summary>What happens one after the other when the player comes home.</summary>
public static class HomeToDo
{
    /// <summary>Before this stage everybody is shown the way to the stages, which is the only one then.</summary>
    private const int GuidedStage = 3;

    /// <summary>The end of so many has a feast of its own.</summary>
    private const int StagesWithoutFeast = 45;

    public static bool IsBusy => TownGates.Current is { IsWelcoming: true } or { IsOnlyStageOpen: true };

    /// <summary>Whoever is still being welcomed isn't welcomed again.</summary>
    /// <param name="isSpotCinematic">Whether the town's little films play, too.</param>
    public static void Start(bool isSpotCinematic)
    {
        if (!SceneManager.IsHomeScene || TownGates.Current.IsWelcoming) return;
        TownGates.Current.HasWelcomed = true;
        Util.Run(Welcome(isSpotCinematic));
        BillingUtil.PreGetInfo();
    }

    private static IEnumerator Welcome(bool isSpotCinematic)
    {
        var gates = TownGates.Current;
        (gates.IsShutByHand, gates.IsWelcoming, gates.IsOnlyStageOpen) = (false, true, false);
        try
        {
            // Where a film is about to play, they come after it.
            if (isSpotCinematic && !IsGuided && Home.Town is { AwaitsFilms: true } town) town.FocusToFirstFilm();
            else Home.Characters?.OnLoadHomeScene();
            SceneManager.CompleteScenePrepare();
            UIManager.OnLoadHome();
            yield return SceneManager.WaitEndLoading();
            yield return Do(done => OstrelManager.CheckNotice(done, done));
            yield return ShowWarning();
            yield return Do(BanCheck.Run);
            yield return ShowEvents();
            if (IsGuided)
            {
                ShowWayToStages(gates);
                yield break;
            }
            if (isSpotCinematic) yield return BringTownToLife();
            if (IsGuided) ShowWayToStages(gates);
            HomeMessageBox.Refresh();
            AppDirector.Player?.Wallet.ResetToBePayProducts();
        }
        finally
        {
            gates.IsWelcoming = false;
        }
    }

    private static bool IsGuided => TutorialData.IsDecoTutorialCompleted() && StageManager.GetNextMainStageNo() == GuidedStage;

    private static IEnumerator Do(Action<Action> step)
    {
        var isDone = false;
        step(() => isDone = true);
        yield return Wait.Until(() => isDone);
    }

    /// <summary>Said once.</summary>
    private static IEnumerator ShowWarning()
    {
        if (AppDirector.Player is not { WarningMessage: not "" } player) yield break;
        var warning = Dialogue.Show<BaseDialogue>(Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, player.WarningMessage,
            DialogueHash.DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON, false,
            DialogueHash.DIALOGUE_TABLE_KEY_USE_CAUTION, true));
        player.WarningMessage = "";
        yield return Wait.Until(() => warning is not { Object.IsActive: true });
    }

    private static IEnumerator ShowEvents()
    {
        if (TutorialData.IsDecoTutorialCompleted() && StageManager.GetNextMainStageNo() > GuidedStage)
        {
            // Whoever followed a link wants to get there, and hears the news another time.
            if (DeepLinkManager.RunDeepLink(ZORPANative.Instance.getDeeplink())) EventManager.UpdateEventIcons();
            else EventManager.ShowEventUI();
        }
        yield return Wait.Until(() => !UIManager.IsWaitHomeToDo() && !HomeEventList.IsOpenEventPopup);
    }

    /// <summary>Nothing else can be touched until a stage begins.</summary>
    private static void ShowWayToStages(TownGates gates)
    {
        UIManager.CloseUI<HomeBtnStage>();
        UIManager.CloseUI<HomeTopBar>();
        UIManager.ShowUI<HomeIntroBtnStage>();
        UIManager.GetUI<HomeBtnStage>()?.ActiveArrow();
        gates.IsOnlyStageOpen = true;
    }

    private static IEnumerator BringTownToLife()
    {
        if (Home.Town is not { } town || Home.Tutorial is not { } tutorial) yield break;
        tutorial.SetNextTutorial();
        tutorial.StartTutorialOnLoadHome();
        var lesson = tutorial.GetCurrentTutorialId();
        yield return town.InitHomeActorCinematic();
        tutorial.StartTutorialOnFreeSpot();
        while (HomeTutorialManager.IsBusy) yield return null;
        if (lesson != TutorialData.HOME_DECO_INSTALL_TUTO_ID) yield return ExplainMissions(tutorial);
    }

    /// <summary>Visitors who have a wish for the first time. They can wait when a new part of the story begins.</summary>
    private static IEnumerator ExplainMissions(HomeTutorialManager tutorial)
    {
        while (UIManager.IsActivated<HomeDecoEdit>()) yield return null;
        if (SceneManager.CurrentLoadingFlag != LoadingManager.LoadingFlag.DEFAULT || HomeTutorialManager.IsBusy
            || UIManager.IsActivated<HomeNewEpisode>()
            || tutorial.GetCurrentTutorialId() == TutorialData.HOME_DECO_INSTALL_TUTO_ID
            || StageManager.GetPreviousStageNum() is not 0 and var last && last % StagesWithoutFeast == 0) yield break;
        if (StoryMissionStartTutorialComponent.MissionChar.Exists()) Home.SuddenlyTutorial?.CheckAndStartTutorialOnStoryMissionStart();
        if (DecoMissionStartTutorialComponent.MissionChar.Exists()) Home.SuddenlyTutorial?.CheckAndStartTutorialOnDecoMissionStart();
        if (CharMissionStartTutorialComponent.MissionChar.Exists()) Home.SuddenlyTutorial?.CheckAndStartTutorialOnCharMissionStart();
    }
}
