namespace Zorpa;

public sealed class SpotData : BaseData<SpotToken>
{
    /// <summary>The kind of spot on which a zone's landmark stands.</summary>
    public const string Landmark = "skin";

    public string Id { get; private set; } = "";
    /// <summary>The main stage from which the spot can be decorated.</summary>
    public int Stage_No { get; private set; }
    public string Zone_Id { get; private set; } = "";
    public string SpotType { get; private set; } = "";
    /// <summary>What covers the spot while it is locked.</summary>
    public string StageType { get; private set; } = "";
    public int Order { get; private set; }
    /// <summary>The main stages that wear the cover down.</summary>
    public IReadOnlyList<int> OpenStageList { get; private set; } = [];

    protected override string Key => Id;

    public override void Parse(SpotToken token)
    {
        Id = token.spot_id ?? "";
        Stage_No = token.stage_no_min;
        Zone_Id = token.zone_id ?? "";
        SpotType = token.spot_type ?? "";
        StageType = string.IsNullOrEmpty(token.stage_type) ? "Boss" : token.stage_type;
        Order = token.order;
        OpenStageList = SplitToInt(token.stage_no);
    }

    public override void Validate()
    {
        CheckZone(Zone_Id);
        CheckSpotType(SpotType);
    }
}
