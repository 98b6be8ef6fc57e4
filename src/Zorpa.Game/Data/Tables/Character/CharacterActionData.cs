/*
 * Turns a row of the action table into typed values; Validate then demands that its character
 * exists.
 */
namespace Zorpa;

/// <summary>What a character does and says in the town.</summary>
public sealed class CharacterActionData : BaseData<CharacterActionToken>
{
    public int No { get; private set; }
    public string CharacterId { get; private set; } = "";
    public CharacterActionType ActionType { get; private set; }
    public string MotionName { get; private set; } = "";
    public string SpeechKey { get; private set; } = "";

    protected override string Key => No.ToString();
    /// <summary>
    /// Rows may share a number, and GetCharacterActions returns them as a group, so a repeated key
    /// is no error.
    /// </summary>
    protected override bool IsValidCheck => false;

    public override void Parse(CharacterActionToken token)
    {
        No = token.char_action_no;
        CharacterId = token.char_id ?? "";
        // "touch" and "TOUCH" both fit; an unknown name throws and names the column action_type.
        ActionType = ToEnum<CharacterActionType>(token.action_type, ignoreCase: true);
        MotionName = token.motion ?? "";
        SpeechKey = token.speech_key ?? "";
    }

    public override void Validate() => CheckCharacter(CharacterId);
}
