/*
 * Holds one spoken reaction with its motion, filled by Parse from a token whose missing texts
 * become "".
 */
namespace Zorpa;

/// <summary>What a character says about a new decoration.</summary>
public sealed class MissionDecoResultData : BaseData<MissionDecoResultToken>
{
    public int No { get; private set; }
    public string DecoId { get; private set; } = "";
    public string MotionName { get; private set; } = "";
    public string SpeechKey { get; private set; } = "";

    /// <summary>
    /// The key is the speech number, not the decoration, so finding the lines for a decoration
    /// means comparing DecoId.
    /// </summary>
    protected override string Key => No.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(MissionDecoResultToken token)
    {
        No = token.mission_deco_speech_no;
        DecoId = token.mission_deco_id ?? "";
        MotionName = token.motion ?? "";
        SpeechKey = token.speech_key ?? "";
    }
}
