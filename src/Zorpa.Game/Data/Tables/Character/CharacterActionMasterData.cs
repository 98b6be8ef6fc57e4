/*
 * Reads the character actions, whose rows may share a number.
 */
namespace Zorpa;

public sealed class CharacterActionMasterData : BaseMasterData<CharacterActionData, CharacterActionToken>
{
    protected override string TablePath => "Character/char_action";
}
