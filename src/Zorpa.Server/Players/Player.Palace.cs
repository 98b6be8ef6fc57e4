using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>How the player stands in the palace, with the prizes that are left for everybody.</summary>
    public PBUserLimitRewardEvent LookIntoPalace(int eventNo)
    {
        if (Running(WinterPalace.All) is not { } palace || palace.EventMaster.EventNo != eventNo)
            throw new Refusal(ErrorCode.PalaceOver, $"Palace {eventNo} has melted.");
        return Palace(palace);
    }

    /// <summary>Each stage can be won once.</summary>
    public void EnterPalace(int eventNo, int stageNo)
    {
        if (LookIntoPalace(eventNo).StageNo.Contains(stageNo))
            throw new Refusal(ErrorCode.OutOfDate, $"Stage {stageNo} of palace {eventNo} was won before.");
    }

    /// <summary>
    /// The present of a stage comes by letter, also when the event ended meanwhile. With the last one comes the grand prize, if
    /// there still is any.
    /// </summary>
    /// <returns>Whether it did.</returns>
    public bool WinInPalace(int eventNo, int stageNo)
    {
        if (WinterPalace.All.Find(eventNo) is not { } palace) return false;
        var record = Palace(palace);
        if (palace.EventStageInfo.FirstOrDefault(stage => stage.StageNo == stageNo) is not { } won || record.StageNo.Contains(stageNo)) return false;
        record.StageNo.Add(stageNo);
        Send(PBLetterType.LimitRewardEvent, won.ItemId, won.ItemCount);
        if (record.StageNo.Count < palace.EventStageInfo.Count || record.CurrentLimitCount == 0) return false;
        record.AllClearRewarded = true;
        foreach (var prize in palace.EventRewardItem) Send(PBLetterType.LimitRewardEvent, prize.ItemId, prize.ItemCount);
        return true;
    }

    private PBUserLimitRewardEvent Palace(PBLimitRewardEventMaster palace)
    {
        if (Account.Palace?.EventNo != palace.EventMaster.EventNo)
            Account.Palace = new PBUserLimitRewardEvent { EventNo = palace.EventMaster.EventNo };
        Account.Palace.CurrentLimitCount = WinterPalace.PrizesLeft(palace.EventMaster, Time);
        return Account.Palace;
    }
}
