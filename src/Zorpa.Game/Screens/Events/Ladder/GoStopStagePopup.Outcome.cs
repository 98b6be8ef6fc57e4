using PB.Enum;

namespace Zorpa;

// How a climb ended. The player sees it once.
public sealed partial class GoStopStagePopup
{
    /// <summary>The ladder is gone. What was won on it comes by letter.</summary>
    /// <param name="closed">Follows when the player has seen that.</param>
    public static void ShowEnd(Action closed)
    {
        if (GoStopInformation.TakePot() is not (> 0 and var coins)) HomeButtons.TellEnd("#ui_event_msg_end", closed);
        else if (GoStopInformation.IsGoStopAllCleared()) ShowAllRewards(coins, closed);
        else
        {
            var popup = UIManager.ShowUI<EventEndPopup>()!;
            popup.SetGoodsData(ItemType.COIN, coins);
            popup.OnCloseUICallback = closed;
        }
    }

    private static void ShowAllRewards(int coins, Action? closed = null)
    {
        var popup = UIManager.ShowUI<EventEndWithAllRewardPopup>()!;
        popup.SetGoodsData(ItemType.COIN, coins);
        popup.SetItemData(GoStopInformation.CurrentGoStopEvent!.GostopReward);
        popup.OnCloseUICallback = closed;
    }

    private void ShowOutcome()
    {
        var outcome = GoStopInformation.ClearState.GetValueOrDefault(_data.EventMaster.EventNo);
        if (outcome == GoStopStageState.FAIL)
        {
            GoStopInformation.ClearState.Remove(_data.EventMaster.EventNo);
            Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_event_msg_reset"));
        }
        else if (outcome == GoStopStageState.STOP) UIManager.ShowUI<GetGoodsPopup>()?.SetData(ItemType.COIN, GoStopInformation.TakePot());
        else if (Status == PBUserAchievementStatus.Progress && GoStopInformation.IsGoStopAllCleared()) ShowAllRewards(GoStopInformation.TakePot());
    }

    /// <summary>Its time ran out while the player was looking at it.</summary>
    private void LeaveEvent()
    {
        UIManager.Close(this);
        BringBackTown();
        ShowEnd(GoOnAtHome);
        GoStopInformation.CurrentGoStopEvent = null;
    }
}
