/*
 * Holds one photo set row: the stage it depends on, its text and resource keys, and its reward.
 * Parse is the only writer and turns missing texts into "", so readers needn't check for null.
 */
namespace Zorpa;

public sealed class PhotoSetData : BaseData<PhotoSetToken>
{
    public int No { get; private set; }
    /// <summary>The set opens with the main stage after this one.</summary>
    public int StageNoMin { get; private set; }
    public string NameKey { get; private set; } = "";
    public string ResourceId { get; private set; } = "";
    public string RewardId { get; private set; } = "";
    public int RewardCount { get; private set; }

    /// <summary>
    /// Set number 7 has the key "7".
    /// </summary>
    protected override string Key => No.ToString();

    public override void Parse(PhotoSetToken token)
    {
        No = token.set_no;
        StageNoMin = token.stage_no_min;
        NameKey = token.name_key ?? "";
        ResourceId = token.resource_id ?? "";
        RewardId = token.reward_id ?? "";
        RewardCount = token.reward_count;
    }
}
