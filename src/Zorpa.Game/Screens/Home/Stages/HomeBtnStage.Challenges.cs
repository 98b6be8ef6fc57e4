/*
 * Leads the player to the challenges in one coroutine that waits for each answer before it asks
 * the next question: notices, events, then the extra stage requests. The first refusal ends the
 * walk. Only when all have agreed does ShowChallenges choose what to open.
 */
using System.Collections;
using PB.Common;

namespace Zorpa;

// Who has won all stages finds challenges here.
public sealed partial class HomeBtnStage
{
    /// <summary>What the server answers while it gets new stages, and while there are no challenges.</summary>
    private const int StagesChange = 2610, ChallengesRest = 2606;

    /// <summary>The next challenge is opened before they are listed.</summary>
    private static readonly Action<Action, Action<PBValidationResponse>>[] ExtraStageRequests =
        [StageManager.RequestExtraStageOpen, StageManager.RequestExtraStageList];

    public void OnClickExtraEntryButton()
    {
        if (TryPress()) OpenChallenges();
    }

    /// <summary>
    /// Skips TryPress, so a caller other than the button must see to repeated presses itself.
    /// </summary>
    public void OpenChallenges() => Util.Run(GoToChallenges());

    private IEnumerator GoToChallenges()
    {
        // Cover and gates are held across all the waiting and let go at the end or at any yield
        // break.
        using var cover = LoadingManager.HoldServerConnectEffect();
        using var shut = TownGates.Current.Shut();
        var notices = new Question(HomeButtons.CheckNotices);
        yield return notices.Answer;
        if (!notices.IsAgreed) yield break;

        SoundManager.PlaySfx("ui_click_play");
        var news = new Question(EventManager.Check);
        yield return news.Answer;
        if (!news.IsAgreed)
        {
            HomeButtons.TellFailure();
            yield break;
        }
        if (!Config.EXTRA_STAGE_OPEN)
        {
            TellThereAreNone();
            yield break;
        }
        foreach (var request in ExtraStageRequests)
        {
            var challenges = new Question<PBValidationResponse>(request);
            yield return challenges.Answer;
            // Only an agreed opening leads on to the list; a refusal is explained and nothing more
            // is asked.
            if (challenges.IsAgreed) continue;
            Explain(challenges.Reason!);
            yield break;
        }
        ShowChallenges();
    }

    private static void ShowChallenges()
    {
        // A missing list counts like an empty one. Otherwise the introduction comes first, until
        // IsKnown is true.
        if (StageManager.ExtraStageInfo is not { ExtraStageList.Count: > 0 })
            Dialogue.Show<ImagePopup>(Dialogue.Picture("Try", "#ui_challenge_msg_allclear"));
        else if (!HomeChallengeIntro.IsKnown) UIManager.ShowUI<HomeChallengeIntro>();
        else HomeChallengeMain.Open();
    }

    /// <summary>When new stages have come meanwhile, the button leads there.</summary>
    private void TellThereAreNone()
    {
        if (StageManager.IsClearedAllNormalStage) Dialogue.Show<ImagePopup>(Dialogue.Picture("Try", "#ui_krelo_off"));
        else TellStagesChange(SetNormalEntry);
    }

    /// <summary>The request has told of everything else.</summary>
    private void Explain(PBValidationResponse refusal)
    {
        // Any refusal makes the introduction due again before the next visit.
        HomeChallengeIntro.IsKnown = false;
        // For 2610 the events are checked once the alert closes, and then the normal button
        // returns. For 2606 either way out of the picture checks the events. Other codes show
        // nothing here.
        if (refusal.ErrorCode == StagesChange) TellStagesChange(() => EventManager.Check(SetNormalEntry));
        else if (refusal.ErrorCode == ChallengesRest)
            Dialogue.Show<ImagePopup>(Dialogue.BadNews("#ui_challenge_msg_off"), () => EventManager.Check(), () => EventManager.Check());
    }

    private static void TellStagesChange(Action closed)
    {
        // Without an alert the callback is never run, so the button keeps its face.
        if (UIManager.ShowUI<HomeNewStageAlert>() is not { } alert) return;
        alert.SetData("#ui_challenge_msg_stageupdate1", "#ui_challenge_msg_stageupdate2");
        alert.OnClickCloseUICallback = closed;
    }
}
