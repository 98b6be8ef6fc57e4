using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>The next step of the ladder can be begun, and no other.</summary>
    public void BeginClimb(int eventNo, int seq)
    {
        if (Running(OldOak.All) is not { } ladder || ladder.EventMaster.EventNo != eventNo)
            throw new Refusal(ErrorCode.LadderOver, $"Ladder {eventNo} is over.");
        var record = Record(eventNo);
        var next = ladder.GostopEvent.FirstOrDefault(step => record.UserAchievement.Step(step.Seq) is null);
        if (record.UserStatus != PBUserAchievementStatus.Progress || next?.Seq != seq)
            throw new Refusal(ErrorCode.OutOfDate, $"Step {seq} of ladder {eventNo} isn't the next one.");
        if (seq == 1) Count(PBAchievementType.GostopPlay);
    }

    /// <summary>At the top there is nothing more to lose, so everything is paid at once.</summary>
    public void Climb(int eventNo, int seq)
    {
        Progress(eventNo, seq).Count = 1;
        if (OldOak.All.Find(eventNo) is { } ladder && Record(eventNo) is var record && IsAtTop(ladder, record)) TakePot(ladder, record);
    }

    /// <summary>All the way down, where the first step waits.</summary>
    public void FallOff(int eventNo) => Record(eventNo).UserAchievement.Clear();

    /// <summary>The player has climbed enough, and takes what is in the pot. Of a ladder that is over it has come by letter already.</summary>
    public (IEnumerable<PBEventRewardItem> Pot, IEnumerable<PBEventRewardItem> Prizes) StopClimb(int eventNo) =>
        OldOak.All.Find(eventNo) is { } ladder && Records.Record(eventNo) is { } record ? TakePot(ladder, record) : ([], []);

    private static bool IsAtTop(PBGostopEventMaster ladder, PBUserAchievementEvent record) =>
        record.UserAchievement.Count == ladder.GostopEvent.Count;

    /// <summary>The whole way up brings more than the pot.</summary>
    private (IEnumerable<PBEventRewardItem> Pot, IEnumerable<PBEventRewardItem> Prizes) TakePot(PBGostopEventMaster ladder, PBUserAchievementEvent record)
    {
        if (record.UserStatus != PBUserAchievementStatus.Progress || record.UserAchievement is []) return ([], []);
        var coins = ladder.GostopEvent.Where(step => record.UserAchievement.Step(step.Seq) is not null).Sum(step => step.ItemCount);
        var isAtTop = IsAtTop(ladder, record);
        (record.UserStatus, record.AllClearRewarded) = (isAtTop ? PBUserAchievementStatus.AllClear : PBUserAchievementStatus.Stop, isAtTop);
        List<PBEventRewardItem> prizes = isAtTop ? [.. ladder.GostopReward] : [];
        List<PBEventRewardItem> pot = [new() { ItemId = Coin, ItemCount = coins }];
        foreach (var reward in pot.Concat(prizes)) Send(PBLetterType.GostopEvent, reward.ItemId, reward.ItemCount);
        return (pot, prizes);
    }
}
