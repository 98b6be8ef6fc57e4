/*
 * Gives the base class the path of the decoration wishes and adds no lookup of its own.
 */
namespace Zorpa;

public sealed class MissionDecoMasterData : BaseMasterData<MissionDecoData, MissionDecoToken>
{
    protected override string TablePath => "Character/mission_deco";
}
