using PB.Enum;
using PB.Stage;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    private const int GroupSize = PBExtraStageResponse.GroupSize;

    /// <summary>What a challenge adds to the gauge: a bit for trying, more for a win.</summary>
    private const int ForTrying = 1, ForWinning = 5;

    /// <summary>So many tries a challenge costs more for each that comes before it. Who wins one has learnt for the others.</summary>
    private const int TriesApart = 3;

    /// <summary>So long the gauge rests when the last of its rewards was taken.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromHours(8);

    private Stars Stars => Account.Stars ??= new Stars();

    private List<ExtraStageRewardToken> GaugeSteps => [.. _tables.GaugeRewards.Where(step => step.enable != 0)];

    private bool IsGaugeRewardable => Stars.StepsTaken < GaugeSteps.Count && Stars.Gauge >= GaugeUpTo(Stars.StepsTaken + 1);

    /// <summary>The next group opens when all of the ones before are won.</summary>
    /// <param name="all">How many challenges there are.</param>
    public void OpenChallenges(int all)
    {
        TurnWeek();
        if (Stars.Won.Count == Stars.Groups * GroupSize && (Stars.Groups + 1) * GroupSize <= all) Stars.Groups++;
    }

    /// <param name="all">How many challenges there are: of a new week, the first group is open at once.</param>
    public PBExtraStageResponse LookAtStars(int all)
    {
        TurnWeek();
        if (Stars.Groups == 0) OpenChallenges(all);
        var stages = Enumerable.Range(1, Stars.Groups * GroupSize).Except(Stars.Won).Select((number, place) => new PBExtraStage
        {
            StageNo = number,
            TopRecord = 1,
            UserRecord = 1 + place * TriesApart,
        });
        return new PBExtraStageResponse
        {
            UserExtraStageMax = Stars.Groups * GroupSize,
            ExtraStageList = { stages },
            UserGaugeCount = Stars.Gauge,
            Rewardable = IsGaugeRewardable,
            CoolTime = Math.Max(0, Stars.Rest - Now),
        };
    }

    public bool IsOpenChallenge(int stageNo)
    {
        TurnWeek();
        return IsOpen(stageNo);
    }

    /// <summary>It counts in the week in which it began.</summary>
    /// <returns>Whether it was the last one of its group.</returns>
    public bool TryChallenge(int stageNo, bool isWon, PBGameEndResponse reply)
    {
        var isNew = isWon && IsOpen(stageNo) && !Stars.Won.Contains(stageNo);
        if (isNew) Stars.Won.Add(stageNo);
        FillGauge(isWon ? ForWinning : ForTrying);
        (reply.UserExtraStageGauge, reply.ExtraStageRewardable) = (Stars.Gauge, IsGaugeRewardable);
        return isNew && Stars.Won.Count == Stars.Groups * GroupSize;
    }

    /// <summary>The reward lies in the letter box then.</summary>
    public PBExtraStageRewardResponse TakeGaugeReward()
    {
        if (!IsGaugeRewardable) throw new Refusal(ErrorCode.OutOfDate, "The gauge isn't full.");
        var step = GaugeSteps[Stars.StepsTaken++];
        Send(PBLetterType.ExtraStageGauge, step.item_id!, step.count);
        if (Stars.StepsTaken == GaugeSteps.Count) (Stars.StepsTaken, Stars.Gauge, Stars.Rest) = (0, 0, Now + (long)Rest.TotalMilliseconds);
        return new PBExtraStageRewardResponse
        {
            GaugeReward = { new PB.Item.PBItemReward { ItemId = step.item_id, Count = step.count } },
            IsReceivedLetter = true,
            Rewardable = IsGaugeRewardable,
            UserGaugeCount = Stars.Gauge,
            CoolTime = Math.Max(0, Stars.Rest - Now),
        };
    }

    /// <summary>A clock that was ahead when the rest began must not make it any longer.</summary>
    private void LimitRest() => Account.Stars?.Rest = Math.Min(Account.Stars.Rest, Now + (long)Rest.TotalMilliseconds);

    private void TurnWeek()
    {
        if (Running(Challenges.All) is not { } week || Stars.EventNo == week.EventNo) return;
        (Stars.EventNo, Stars.Groups) = (week.EventNo, 0);
        Stars.Won.Clear();
    }

    private bool IsOpen(int stageNo) => stageNo >= 1 && stageNo <= Stars.Groups * GroupSize;

    /// <summary>While a reward waits, the gauge goes on only up to the next one: the game shows no more than one.</summary>
    private void FillGauge(int count)
    {
        if (Stars.Rest > Now) return;
        var isLast = Stars.StepsTaken + 1 >= GaugeSteps.Count;
        Stars.Gauge = Math.Min(Stars.Gauge + count, isLast ? GaugeUpTo(GaugeSteps.Count) : GaugeUpTo(Stars.StepsTaken + 2) - 1);
    }

    private int GaugeUpTo(int steps) => GaugeSteps.Take(steps).Sum(step => step.gauge);
}
