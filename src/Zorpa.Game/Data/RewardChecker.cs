namespace Zorpa;

/// <summary>
/// Items that work for a time begin to run out when they are taken, so the player is asked first.
/// </summary>
public static class RewardChecker
{
    /// <summary>While it works, stages take no churros.</summary>
    public const string CHURROS_TIME = "churros_time";

    public static bool IsTimeItem(string itemId) => MasterData.GetItem(itemId)?.Type == ItemType.TIMEITEM;

    /// <summary>Receives at once, or when the player agrees.</summary>
    public static void CheckTimeItemRewardOnReceive(string itemId, int count, Action onReceive)
    {
        if (!IsTimeItem(itemId) || UIManager.ShowUI<HomeReceiveTimeItemPopup>() is not { } popup)
        {
            onReceive();
            return;
        }
        if (!TimeManager.IsTimeItemEnabled(itemId))
        {
            popup.SetTimeItemId(itemId, count, onReceive);
            popup.SetDesc(Localizator.ToLocalString("#item_time_accept1"));
            return;
        }

        var timer = $"{itemId}_dialog";
        popup.SetTimeItemId(itemId, count, () =>
        {
            TimeManager.RemoveTime(timer);
            onReceive();
        });
        TellRemainingTime();
        TimeManager.SetTimer(timer, TellRemainingTime);
        popup.OnCloseUICallback = () => TimeManager.RemoveTime(timer);

        void TellRemainingTime() =>
            popup.SetDesc(Localizator.ToLocalString("#item_time_accept2", TimeManager.GetRemainItemTime(itemId)));
    }

    /// <summary>The same with a plain message; an item that still works can't be received this way.</summary>
    public static void CheckRewardOnReceiveImmediately(string itemId, Action onReceive)
    {
        if (!IsTimeItem(itemId)) onReceive();
        else if (!TimeManager.IsTimeItemEnabled(itemId))
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#item_time_accept3"), onReceive);
    }
}
