/*
 * Binds the wish rows of MissionCharacterData to their table's path; the rest is inherited.
 */
namespace Zorpa;

public sealed class MissionCharacterMasterData : BaseMasterData<MissionCharacterData, MissionCharacterToken>
{
    protected override string TablePath => "Character/mission_char";
}
