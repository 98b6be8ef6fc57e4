/*
 * Finds the row for a mission level and lets levels beyond the table share its last row.
 */
namespace Zorpa;

public sealed class MissionLevelMasterData : BaseMasterData<MissionLevelData, MissionLevelToken>
{
    protected override string TablePath => "Character/mission_level";

    /// <summary>
    /// With 10 as the highest row, level 12 gives row 10; only the upper end is capped. Max would
    /// throw on an empty table, hence the check first.
    /// </summary>
    public MissionLevelData? GetMissionLevel(int level) =>
        Datas.Count == 0 ? null : GetData(Math.Min(level, Datas.Max(row => row.Level)));
}
