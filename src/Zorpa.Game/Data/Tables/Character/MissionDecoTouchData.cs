namespace Zorpa;

/// <summary>What a character says when it is touched while it wishes for a decoration.</summary>
public sealed class MissionDecoTouchData : BaseData<MissionDecoTouchToken>
{
    public int No { get; private set; }
    public int MissionNo { get; private set; }
    public string MotionName { get; private set; } = "";
    public string SpeechKey { get; private set; } = "";

    protected override string Key => No.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(MissionDecoTouchToken token)
    {
        No = token.mission_deco_speech_no;
        MissionNo = token.mission_deco_no;
        MotionName = token.motion ?? "";
        SpeechKey = token.speech_key ?? "";
    }
}
