/*
 * Holds one line that a character can say, with its motion. Rows that aren't enabled are parsed,
 * then dropped by the table.
 */
namespace Zorpa;

public sealed class CharacterSpeechData : BaseData<CharacterSpeechToken>
{
    public int No { get; private set; }
    public string CharacterId { get; private set; } = "";
    public string MotionName { get; private set; } = "";
    public string Message { get; private set; } = "";
    public bool Enable { get; private set; }

    protected override string Key => No.ToString();
    protected override bool IsEnable => Enable;

    public override void Parse(CharacterSpeechToken token)
    {
        No = token.speech_no;
        CharacterId = token.ch_id ?? "";
        MotionName = token.motion ?? "";
        // Translated once while loading, so a later change of language shows only after the table
        // is read again.
        Message = Localizator.ToLocalString(token.message ?? "");
        Enable = token.enable;
    }
}
