/*
 * Leads from the home screen to the current box of a jewel box event. ShowJewelBoxEvent does
 * nothing when there is no current box, requests the reward straight away when the box is ready,
 * and otherwise shows its progress in JewelBoxListPopup.
 */
using PB.Event;

namespace Zorpa;

/// <summary>To the box that is to be opened next.</summary>
[Bundleable("Home_BtnJewelBox")]
public sealed class JewelBoxEventButton : EventSideButton<PBJewelBoxEventMaster>
{
    protected override int Waiting => Event.JewelBoxEvent.Waiting(UserAchievement.GetUserJewelBoxAchievementByEventNo(EventNo)).Count();

    /// <summary>A box that is ready opens at once.</summary>
    public static void ShowJewelBoxEvent(PBJewelBoxEventMaster boxes)
    {
        var eventNo = boxes.EventMaster.EventNo;
        var record = UserAchievement.GetUserJewelBoxAchievementByEventNo(eventNo);
        if (boxes.CurrentBox(record) is not { } box) return;
        if (box.CanBeRewarded(record?.UserAchievement.Step(box.Seq))) OpenBox(eventNo, box.Seq);
        else UIManager.ShowUI<JewelBoxListPopup>()?.SetData(boxes, box);
    }

    protected override void Open() => ShowJewelBoxEvent(Event);

    private static void OpenBox(int eventNo, int seq) =>
        EventReward.Request<JewelBoxListPopup>(ServerAPI.REWARD_JEWELBOX(eventNo, seq), reply =>
        {
            // Marked before Take, which refreshes the event badges; otherwise the box could still
            // count as waiting.
            UserAchievement.GetUserJewelBoxAchievementByEventNoAndSeq(eventNo, seq)?.Rewarded = true;
            EventReward.Take(reply);
        });
}
