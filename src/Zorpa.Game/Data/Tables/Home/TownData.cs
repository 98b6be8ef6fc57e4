namespace Zorpa;

public sealed class TownData : BaseData<TownToken>
{
    public string Id { get; private set; } = "";
    /// <summary>The main stage from which the town is shown.</summary>
    public int Stage_No { get; private set; }

    protected override string Key => Id;

    public override void Parse(TownToken token)
    {
        Id = token.town_id ?? "";
        Stage_No = token.stage_no_min;
    }
}
