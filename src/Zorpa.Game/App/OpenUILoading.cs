/*
 * Opens the wanted screen while the cover still lies over the town, then lets the cover go.
 * UncoverEnumerator drives it: OpenScreen picks a path by the stored state, and paths that must
 * ask first raise a flag that holds the cover until the answer or the time limit. Most paths hand
 * Welcome on as a close callback or call it directly, so a new path has to do the same, or the
 * town's welcome never starts.
 */
using System.Collections;
using static Zorpa.LoadingHash;

namespace Zorpa;

/// <summary>
/// Brings the player home to the screen from which the last stage began, and goes when that is open. The town welcomes the
/// player when that screen closes, or at once when there is none.
/// </summary>
public class OpenUILoading : DefaultLoading
{
    /// <summary>Whoever has waited so long sees the town. The screen still opens when its answer comes.</summary>
    public const float DefaultWaitTime = 5;

    protected PrepareUIState _prepareUIState;

    /// <summary>
    /// True from the sending of a request until its answer. It holds only the cover; the answer's
    /// callback does its work even after the wait has run out.
    /// </summary>
    private bool _waitForUIShow;

    /// <summary>
    /// Gives 0 without options, without the key, or when the value isn't an int.
    /// </summary>
    private int EventNo => _hashTable?.GetValue<int>(LOADING_TABLE_KEY_OPTION_EVENT_NO) ?? 0;

    /// <summary>Without a new screen the last one stays wanted.</summary>
    public override void Init(LoadingHash? options)
    {
        base.Init(options);
        if (options?.HasKey(LOADING_TABLE_KEY_OPEN_UI) == true)
            _prepareUIState = options.GetValue<PrepareUIState>(LOADING_TABLE_KEY_OPEN_UI);
    }

    public override IEnumerator UncoverEnumerator()
    {
        yield return null;
        // Cleared before OpenScreen, which may raise it again. Otherwise a request left over from
        // an earlier wait would hold this cover, too.
        _waitForUIShow = false;
        OpenScreen();
        // Without a request the flag is down and the loop ends at once. With one, it adds up frame
        // times: at 0.02 seconds a frame, it gives up after about 250 frames.
        for (var waited = 0f; _waitForUIShow && waited < DefaultWaitTime; waited += Host.Clock.Delta) yield return null;
        yield return base.UncoverEnumerator();
    }

    private void OpenScreen()
    {
        switch (_prepareUIState)
        {
            case PrepareUIState.CHALLENGE: OpenChallenges(); break;
            case PrepareUIState.GO_STOP_EVENT_POPUP: OpenLadder(); break;
            case PrepareUIState.GO_STOP_EVENT_END_POPUP: GoStopStagePopup.ShowEnd(Welcome); break;
            case PrepareUIState.LIMIT: OpenLimited(); break;
            case PrepareUIState.GO_STOP_EVENT_END_POPUP_FAIL:
            // The condition belongs to this case alone: the failed end above is told regardless.
            // If the event is still running, this state falls to the default and the town just
            // welcomes.
            case PrepareUIState.LIMIT_CHECK_END when EventManager.GetLimitedRewardEventMaster(EventNo) is null:
                TellEnd();
                break;
            default: Welcome(); break;
        }
    }

    private static void Welcome() => SceneManager.OpenedUICloseCallback();

    private static void TellEnd() => HomeButtons.TellEnd("#ui_event_msg_end", Welcome);

    /// <summary>New main stages may have come meanwhile, which go first.</summary>
    private void OpenChallenges()
    {
        if (!StageManager.IsClearedAllNormalStage)
        {
            if (UIManager.ShowUI<HomeNewStageAlert>() is not { } alert)
            {
                Welcome();
                return;
            }
            alert.SetData("#ui_challenge_msg_stageupdate1", "#ui_challenge_msg_stageupdate2");
            // Goes to HomeToDo directly instead of through Welcome, so that the button can be set
            // to the normal stages first and the town's films are left out.
            alert.OnCloseUICallback = () =>
            {
                UIManager.GetUI<HomeBtnStage>()?.SetNormalEntry();
                HomeToDo.Start(isSpotCinematic: false);
            };
        }
        else if (Config.EXTRA_STAGE_OPEN) FetchChallenges();
        else Dialogue.Show<ImagePopup>(Dialogue.BadNews("#ui_challenge_msg_off"), Welcome, Welcome);
    }

    private void FetchChallenges()
    {
        // Raised before the request, so that an answer that comes at once isn't overwritten.
        _waitForUIShow = true;
        StageManager.RequestExtraStageList(
            () =>
            {
                _waitForUIShow = false;
                ShowChallenges();
            },
            _ =>
            {
                _waitForUIShow = false;
                Welcome();
            });
    }

    /// <summary>Whoever has just won the last one sees how it lights up, and what that brings.</summary>
    private static void ShowChallenges()
    {
        var isToBeSeen = StageManager.ExtraStageInfo is { ExtraStageList.Count: > 0 } || HomeChallengeMain.NEED_SHOW_ITEM_APPEAR;
        // With nothing to be seen, the challenges aren't even opened. Both that and a failure to
        // open end in the same picture, which welcomes when it is left.
        if (!isToBeSeen || HomeChallengeMain.Open() is not { } challenges)
        {
            Dialogue.Show<ImagePopup>(Dialogue.Picture("Try", "#ui_challenge_msg_allclear"), Welcome, Welcome);
            return;
        }
        challenges.HomeToDoCallback = Welcome;
        challenges.PlayCinematic();
    }

    private static void OpenLadder()
    {
        // Without a current event the number looked up is 0. Where no running event is found, the
        // end is shown instead of the ladder.
        if (EventManager.GetGoStopEventMaster(GoStopInformation.CurrentGoStopEvent?.EventMaster?.EventNo ?? 0) is not { } running)
            GoStopStagePopup.ShowEnd(Welcome);
        else if (GoStopEventButton.ShowGoStopEventPopup(running) is { } ladder) ladder.HomeToDoCallback = Welcome;
        else Welcome();
    }

    private void OpenLimited()
    {
        if (EventManager.GetLimitedRewardEventMaster(EventNo) is { } running)
        {
            _waitForUIShow = true;
            LimitedRewardEventButton.ShowLimitedRewardPopup(running, screen =>
            {
                _waitForUIShow = false;
                // The screen may be missing or gone by the time the answer comes. Nothing would
                // ever close then, so the welcome starts here.
                if (!screen.Exists()) Welcome();
                else screen.HomeToDoCallback = Welcome;
            });
        }
        else if (_hashTable?.GetValue<string>(LOADING_TABLE_KEY_OPTION_ITEM_ID) is not { Length: > 0 } itemId) TellEnd();
        else if (UIManager.ShowUI<EventEndPopup>() is { } popup)
        {
            // Reached only with an item id that isn't empty, so the options exist. A missing count
            // is shown as 0.
            popup.SetItemData(itemId, _hashTable.GetValue<int>(LOADING_TABLE_KEY_OPTION_ITEM_COUNT));
            popup.OnCloseUICallback = Welcome;
        }
        else Welcome();
    }
}
