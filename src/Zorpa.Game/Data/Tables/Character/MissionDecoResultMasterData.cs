/*
 * Names the table of reactions to new decorations; reading and lookup are inherited.
 */
namespace Zorpa;

public sealed class MissionDecoResultMasterData : BaseMasterData<MissionDecoResultData, MissionDecoResultToken>
{
    protected override string TablePath => "Character/mission_deco_result";
}
