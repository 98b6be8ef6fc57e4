/*
 * Names the table of lines for touched characters; reading and lookup are inherited.
 */
namespace Zorpa;

public sealed class MissionDecoTouchMasterData : BaseMasterData<MissionDecoTouchData, MissionDecoTouchToken>
{
    protected override string TablePath => "Character/mission_deco_touch";
}
