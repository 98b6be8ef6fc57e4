using PB.Event;

namespace Zorpa;

/// <summary>What an event gives for something that the player did.</summary>
internal static class EventReward
{
    /// <summary>The player has it at once, and sees it.</summary>
    public static void Take(PBUserAchievementEventReward reply)
    {
        foreach (var reward in reply.UserReward) AppDirector.Player?.AddItems(reward.ItemId, reward.ItemCount);
        UIManager.GetUI<HomeTopBar>()?.UpdateData();
        if (reply.IsReceivedLetter) HomeMessageBox.OnNewLetter();
        Show(reply.UserReward);
    }

    /// <summary>The first of them, large. It waits no more.</summary>
    public static void Show(IEnumerable<PBEventRewardItem> rewards)
    {
        EventManager.UpdateEventBadges();
        if (rewards.FirstOrDefault() is not { } first || UIManager.ShowUI<HomeNewItemPopup>() is not { } popup) return;
        popup.SetItem(first.ItemId, first.ItemCount);
        popup.HideCloseButton();
        popup.HideNewEventTag();
    }
}
