/*
 * Keeps the player's progress in stamp cards, achievements and jewel boxes, all in the one list
 * Home.UserAchievementEvent, by event number and then by step. Count raises the steps of running
 * events; the Take methods, OpenJewelBox and HandInCard later check those steps and mark them
 * before anything is given. Records and steps come into being when first needed, through Record
 * and Progress, which return the stored objects, so writing to them changes the account.
 */
using PB.Enum;
using PB.Event;
using PB.Stage;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>How the player stands in every running event that goes step by step.</summary>
    public IEnumerable<PBUserAchievementEvent> Records => Home.UserAchievementEvent;

    /// <summary>Counts what the player did for each event that asks for it, up to its goal.</summary>
    /// <param name="kind">What exactly popped: some feats ask for one kind only.</param>
    public void Count(PBAchievementType type, int count = 1, string kind = "")
    {
        if (Running(Achievements.All) is { } feats) Count(feats.EventMaster, feats.AchievementEvent, type, count, kind);
        if (Running(StampCards.All) is { } card) Count(card.EventMaster, card.AchievementEvent, type, count, kind);
        // Only the box that CurrentBox picks collects anything. Before the first count there is no
        // record, and it gets null.
        if (Running(JewelBoxes.All) is { } boxes && boxes.CurrentBox(Records.Record(boxes.EventMaster.EventNo)) is { } box)
            Count(boxes.EventMaster, [box], type, count, kind);
    }

    /// <summary>What popped and went away in a stage: friends, bombs and everything else.</summary>
    public void Count(IEnumerable<PBBubbleBonus> popped)
    {
        // The name is used twice: TypeOf makes the type of feat from it, and it goes along as the
        // kind to compare with SubType.
        foreach (var kind in popped.Where(kind => kind.Count > 0)) Count(TypeOf(kind.BubbleType), kind.Count, kind.BubbleType);
    }

    /// <summary>The reward of a stamp lies in the letter box then.</summary>
    public PBEventRewardItem TakeStampReward(int eventNo, int seq)
    {
        var stamp = TakeReward(Running(StampCards.All), eventNo, seq, card => card.AchievementEvent);
        Send(PBLetterType.AchievementEvent, stamp.ItemId, stamp.ItemCount);
        return RewardOf(stamp);
    }

    /// <summary>The player has the reward at once.</summary>
    public PBEventRewardItem TakeAchievementReward(int eventNo, int seq) =>
        Give(TakeReward(Running(Achievements.All), eventNo, seq, feats => feats.AchievementEvent));

    /// <inheritdoc cref="TakeAchievementReward"/>
    public PBEventRewardItem OpenJewelBox(int eventNo, int seq) =>
        Give(TakeReward(Running(JewelBoxes.All), eventNo, seq, boxes => boxes.JewelBoxEvent));

    /// <summary>Hands in a full card.</summary>
    public IEnumerable<PBEventRewardItem> HandInCard(int eventNo)
    {
        if (Running(StampCards.All) is not { } card || card.EventMaster.EventNo != eventNo)
            throw new Refusal(ErrorCode.EventOver, $"No stamp card has the number {eventNo}.");
        // Creates an empty record for a card without stamps, so the checks below need no null
        // case. The status check is what keeps the prizes from going out twice.
        var record = Record(eventNo);
        if (!card.IsComplete(record)) throw new Refusal(ErrorCode.OutOfDate, $"Stamps are missing on card {eventNo}.");
        if (record.UserStatus != PBUserAchievementStatus.Progress) throw new Refusal(ErrorCode.OutOfDate, $"Card {eventNo} was handed in before.");
        HandIn(card, record);
        return card.StampReward;
    }

    /// <summary>
    /// Checks nothing itself: a second call would send the prizes again. HandInCard and
    /// SettleEvents both make sure beforehand that the card is due.
    /// </summary>
    private void HandIn(PBStampEventMaster card, PBUserAchievementEvent record)
    {
        (record.AllClearRewarded, record.UserStatus) = (true, PBUserAchievementStatus.AllClear);
        foreach (var prize in card.StampReward) Send(PBLetterType.AchievementEvent, prize.ItemId, prize.ItemCount);
    }

    private void Count(PBEventMaster header, IEnumerable<IFeat> feats, PBAchievementType type, int count, string kind)
    {
        foreach (var feat in feats.Where(feat => feat.AchievementType == type && (feat.SubType == "" || feat.SubType == kind)))
        {
            var progress = Progress(header.EventNo, feat.Seq);
            // Added as long so that a huge count can't overflow before the cap: 8 and 5 more with
            // a goal of 10 stay at 10.
            progress.Count = (int)Math.Min((long)progress.Count + count, feat.Goal);
        }
    }

    private IFeat TakeReward<T>(T? running, int eventNo, int seq, Func<T, IEnumerable<IFeat>> feats) where T : class, IEventMaster
    {
        // Without a running event the left side is null, which differs from every number, so feats
        // is never called with null.
        if (running?.EventMaster?.EventNo != eventNo) throw new Refusal(ErrorCode.EventOver, $"Event {eventNo} is over.");
        // A step without an item is refused like one that is unknown or not yet due.
        if (feats(running).Step(seq) is not { ItemId: not "" } feat || !feat.CanBeRewarded(Progress(eventNo, seq)))
            throw new Refusal(ErrorCode.OutOfDate, $"There is nothing to take for step {seq} of event {eventNo}.");
        Progress(eventNo, seq).Rewarded = true;
        return feat;
    }

    private PBEventRewardItem Give(IFeat feat)
    {
        Give(feat.ItemId, feat.ItemCount);
        return RewardOf(feat);
    }

    private static PBEventRewardItem RewardOf(IFeat feat) => new() { ItemId = feat.ItemId, ItemCount = feat.ItemCount };

    private PBUserAchievementEvent Record(int eventNo)
    {
        if (Records.Record(eventNo) is { } known) return known;
        var record = new PBUserAchievementEvent { EventNo = eventNo };
        Home.UserAchievementEvent.Add(record);
        return record;
    }

    private PBUserAchievement Progress(int eventNo, int seq)
    {
        var steps = Record(eventNo).UserAchievement;
        if (steps.Step(seq) is { } known) return known;
        var step = new PBUserAchievement { Seq = seq };
        steps.Add(step);
        return step;
    }

    /// <summary>
    /// The ending is tested first, so a name in "Bomb" never reaches the enum. TryParse minds upper
    /// and lower case, and a name it doesn't find counts as an object.
    /// </summary>
    private static PBAchievementType TypeOf(string name) =>
        name.EndsWith("Bomb", StringComparison.Ordinal) ? PBAchievementType.BombUseCount
        : Enum.TryParse<PBBallCollectCountSubType>($"{name}BallCollectCount", out _) ? PBAchievementType.BallCollectCount
        : PBAchievementType.ObjectCollectCount;
}
