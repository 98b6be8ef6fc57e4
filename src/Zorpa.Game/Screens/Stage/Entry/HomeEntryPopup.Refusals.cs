using PB.Common;

namespace Zorpa;

// What follows when the server doesn't let a stage begin.
public partial class HomeEntryPopup
{
    /// <summary>What the server answers when a time item has run out, to who has no churros left, and when an offer has changed.</summary>
    private const int TimeItemOver = 1011, NoChurros = 1012, OfferChanged = 1808;

    /// <summary>The challenges are being changed.</summary>
    private const int ChallengeChanged = 2610;

    /// <summary>Why the stage doesn't begin, for the player.</summary>
    public static string Explain(PBValidationResponse refusal) => refusal.ErrorCode == NoChurros
        ? "#tip_churros_desc"
        : new PBFailResponse { ErrorCode = refusal.ErrorCode }.ToErrorMessage();

    /// <summary>The stage before is over all the same. Everything chosen is still there.</summary>
    private void OnFailStageStart(PBValidationResponse refusal)
    {
        _isFail |= _isRestart;
        UnlockAllButtons();
        ShowButtons();
        ShowMood();
        switch (refusal.ErrorCode)
        {
            case TimeItemOver:
                Dialogue.Show<BaseDialogue>(Dialogue.Message("#item_time_over1"));
                break;
            case OfferChanged:
                Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_data_error"), LookAgain);
                break;
            case ChallengeChanged:
                TellChallengeChange();
                break;
            case var code when code == StageManager.Kind.EventOverCode:
                LeaveEvent();
                break;
            default:
                HomeButtons.TellFailure(Explain(refusal));
                break;
        }
    }

    /// <summary>Away from home there is nothing to come back to.</summary>
    private static void LookAgain()
    {
        if (SceneManager.IsIngameScene) SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        else UpdateOutGameProductDataInfo(() => UIManager.ShowUIByName<HomeEntryPopup>(StageManager.Kind.EntryPopup));
    }

    private void TellChallengeChange()
    {
        UIManager.Close(this);
        if (UIManager.ShowUI<HomeNewStageAlert>() is not { } alert)
        {
            FailedChallengeStageStart();
            return;
        }
        alert.SetData("#ui_challenge_msg_stageupdate1", "#ui_challenge_msg_stageupdate2");
        alert.OnClickCloseUICallback = FailedChallengeStageStart;
    }

    private static void FailedChallengeStageStart()
    {
        if (SceneManager.IsIngameScene) SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
        else
            BeginHomeAnew(() =>
            {
                UIManager.GetUI<HomeBtnStage>()?.SetNormalEntry();
                SceneManager.OpenedUICloseCallback();
            });
    }

    private void LeaveEvent()
    {
        if (SceneManager.IsIngameScene)
        {
            StageManager.Kind.GoHomeAfterEvent();
            return;
        }
        ClearSelectedItems();
        var coins = StageManager.Kind.EarnedCoins;
        BeginHomeAnew(() =>
        {
            EventManager.UpdateEventIcons();
            if (coins > 0) GoStopStagePopup.ShowEnd(SceneManager.OpenedUICloseCallback);
            else HomeButtons.TellEnd("#ui_event_msg_end", SceneManager.OpenedUICloseCallback);
        });
    }

    /// <summary>With what the server has to offer now; without an answer, with what was known.</summary>
    private static void BeginHomeAnew(Action callback)
    {
        EventManager.Check(Begin, Begin);

        void Begin()
        {
            UIManager.PopState();
            UIManager.CloseAll();
            UIManager.LoadDefaultHomeUI();
            callback();
        }
    }
}
