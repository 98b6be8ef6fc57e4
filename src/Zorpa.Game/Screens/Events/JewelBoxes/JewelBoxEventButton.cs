using PB.Event;

namespace Zorpa;

/// <summary>To the box that is to be opened next. One that is ready opens right here.</summary>
[Bundleable("Home_BtnJewelBox")]
public sealed class JewelBoxEventButton : EventSideButton<PBJewelBoxEventMaster>
{
    protected override void Open()
    {
        var record = UserAchievement.GetUserJewelBoxAchievementByEventNo(EventNo);
        if (Event.CurrentBox(record) is not { } box) return;
        if (box.CanBeRewarded(record?.UserAchievement.Step(box.Seq))) OpenBox(box.Seq);
        else UIManager.ShowUI<JewelBoxListPopup>()?.SetData(Event, box);
    }

    private void OpenBox(int seq)
    {
        var eventNo = EventNo;
        Server.Request<PBUserAchievementEventReward>(ServerAPI.REWARD_JEWELBOX(eventNo, seq), reply =>
        {
            UserAchievement.GetUserJewelBoxAchievementByEventNoAndSeq(eventNo, seq)?.Rewarded = true;
            EventReward.Take(reply);
        });
    }
}
