namespace Zorpa;

/// <summary>What a draw gives when the drawn character can't grow any more.</summary>
public sealed class GachaMaxItemData : BaseData<GachaMaxItemToken>
{
    public int Grade { get; private set; }
    public string RewardId { get; private set; } = "";
    public int RewardCount { get; private set; }

    protected override string Key => Grade.ToString();

    public override void Parse(GachaMaxItemToken token)
    {
        Grade = token.grade;
        RewardId = token.reward_id ?? "";
        RewardCount = token.reward_count;
    }
}
