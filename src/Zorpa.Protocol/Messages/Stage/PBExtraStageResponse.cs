using Zorpa;

namespace PB.Stage;

public sealed partial class PBExtraStageResponse : Message
{
    /// <summary>How many stages the challenge screen shows at once.</summary>
    public const int GroupSize = 15;

    public int GroupCount() => UserExtraStageMax / GroupSize;

    /// <summary>Takes over how the gauge stands after its reward.</summary>
    public void Update(PBExtraStageRewardResponse reward)
    {
        Rewardable = reward.Rewardable;
        UserGaugeCount = reward.UserGaugeCount;
        CoolTime = reward.CoolTime;
    }

    /// <summary>Takes over how the gauge stands after an extra stage.</summary>
    public void Update(PBGameEndResponse end)
    {
        UserGaugeCount = end.UserExtraStageGauge;
        Rewardable = end.ExtraStageRewardable;
    }
}
