using PB.Event;

namespace Zorpa;

/// <summary>What an event gives for something that the player did.</summary>
internal static class EventReward
{
    /// <summary>Asks for it. Of an event that has ended meanwhile it comes by letter, and the screen of that closes.</summary>
    public static void Request<TScreen>(CipherString path, Action<PBUserAchievementEventReward> received) where TScreen : BaseUI =>
        Server.Request(path, received, code =>
        {
            if (code != PBExtension.EventOver)
            {
                AppDirector.ShowErrorDialogue(code);
                return;
            }
            EventManager.Check();
            HomeMessageBox.OnNewLetter();
            HomeButtons.TellEnd("#ui_eventlpopup_msg_reward", UIManager.CloseUI<TScreen>);
        });

    /// <summary>The player has it at once, and sees it.</summary>
    public static void Take(PBUserAchievementEventReward reply)
    {
        foreach (var reward in reply.UserReward) AppDirector.Player?.AddItems(reward.ItemId, reward.ItemCount);
        UIManager.GetUI<HomeTopBar>()?.UpdateData();
        Show(reply.UserReward, reply.IsReceivedLetter);
    }

    /// <summary>The first of them, large. It waits no more.</summary>
    /// <param name="isLetter">They lie in the letter box.</param>
    public static void Show(IEnumerable<PBEventRewardItem> rewards, bool isLetter)
    {
        EventManager.UpdateEventBadges();
        if (rewards.FirstOrDefault() is not { } first || UIManager.ShowUI<HomeNewItemPopup>() is not { } popup) return;
        popup.SetItem(first.ItemId, first.ItemCount);
        popup.HideCloseButton();
        popup.HideNewEventTag();
        if (isLetter) popup.TellOfLetter();
    }
}
