using PB.Enum;

namespace Zorpa;

/// <summary>What a stage offers when the balls run out.</summary>
public sealed class ContinueItemData : BaseData<ContinueItemToken>
{
    public PBStageType StageType { get; private set; }
    public string GameMode { get; private set; } = "";
    public string ItemId { get; private set; } = "";
    public int ItemCount { get; private set; }
    /// <summary>1 for the first continue of a stage, 2 for the second, and so on.</summary>
    public int FailCount { get; private set; }

    protected override string Key => StageType.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(ContinueItemToken token)
    {
        StageType = StageTypes.Parse(token.stage_type);
        GameMode = token.game_mode ?? "";
        ItemId = token.item_id ?? "";
        ItemCount = token.count;
        FailCount = token.fail_count;
    }
}
