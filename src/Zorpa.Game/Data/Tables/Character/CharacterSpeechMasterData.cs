/*
 * Finds a character's lines by exact id, letter case included; without a match the list is empty.
 */
namespace Zorpa;

public sealed class CharacterSpeechMasterData : BaseMasterData<CharacterSpeechData, CharacterSpeechToken>
{
    protected override string TablePath => "Character/character_speech";

    public IReadOnlyList<CharacterSpeechData> GetSpeechDatas(string characterId) => FindAll(speech => speech.CharacterId == characterId);
}
