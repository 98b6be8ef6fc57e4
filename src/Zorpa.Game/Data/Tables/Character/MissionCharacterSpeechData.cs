namespace Zorpa;

/// <summary>A line of a conversation between two characters.</summary>
public sealed class MissionCharacterSpeechData : BaseData<MissionCharacterSpeechToken>
{
    /// <summary>Shared by all lines of one conversation.</summary>
    public int No { get; private set; }
    public int MissionNo { get; private set; }
    public MissionSpeechDialogueType DialogueType { get; private set; }
    public MissionSpeechTargetType Target { get; private set; }
    public string MotionName { get; private set; } = "";
    public string SpeechKey { get; private set; } = "";
    /// <summary>The visitor who never says this; empty when all may.</summary>
    public string ExceptCharGroupId { get; private set; } = "";

    protected override string Key => No.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(MissionCharacterSpeechToken token)
    {
        No = token.mission_char_speech_no;
        MissionNo = token.mission_char_no;
        DialogueType = ToEnum<MissionSpeechDialogueType>(token.dialogue_type, ignoreCase: true);
        Target = ToEnum<MissionSpeechTargetType>(token.char_type, ignoreCase: true);
        MotionName = token.motion ?? "";
        SpeechKey = token.speech_key ?? "";
        ExceptCharGroupId = token.char_exclude ?? "";
    }
}
