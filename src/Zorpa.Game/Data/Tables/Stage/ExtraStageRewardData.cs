/*
 * Holds one step of the extra stage gauge with the item and count it gives.
 */
namespace Zorpa;

/// <summary>A step of the gauge that extra stages fill.</summary>
public sealed class ExtraStageRewardData : BaseData<ExtraStageRewardToken>
{
    public int No { get; private set; }
    /// <summary>
    /// The length of this step alone, not a running total: GetTotalExtraStageRewardGauge adds them
    /// up, so steps of 10, 20 and 30 make 60.
    /// </summary>
    public int Gauge { get; private set; }
    public string ItemId { get; private set; } = "";
    public int RewardCount { get; private set; }
    public int Enable { get; private set; }

    protected override string Key => No.ToString();
    /// <summary>
    /// Only exactly 1 enables a row; 0 or 2 doesn't.
    /// </summary>
    protected override bool IsEnable => Enable == 1;

    public override void Parse(ExtraStageRewardToken token)
    {
        No = token.no;
        Gauge = token.gauge;
        ItemId = token.item_id ?? "";
        RewardCount = token.count;
        Enable = token.enable;
    }
}
