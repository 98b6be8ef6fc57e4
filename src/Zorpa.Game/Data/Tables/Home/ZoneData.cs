/*
 * Holds one zone and the town it belongs to, with missing ids turned into "" by Parse.
 */
namespace Zorpa;

public sealed class ZoneData : BaseData<ZoneToken>
{
    public string Id { get; private set; } = "";
    /// <summary>The main stage from which the zone is open.</summary>
    public int Stage_No { get; private set; }
    public string Town_Id { get; private set; } = "";

    protected override string Key => Id;

    public override void Parse(ZoneToken token)
    {
        Id = token.zone_id ?? "";
        Stage_No = token.stage_no_min;
        Town_Id = token.town_id ?? "";
    }

    /// <summary>
    /// Looks into the town table, so the towns must be loaded before this runs.
    /// </summary>
    public override void Validate() => CheckTown(Town_Id);
}
