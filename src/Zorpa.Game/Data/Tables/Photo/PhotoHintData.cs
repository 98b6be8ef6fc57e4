namespace Zorpa;

/// <summary>What a character lets slip about a photo that the player still lacks.</summary>
public sealed class PhotoHintData : BaseData<PhotoHintToken>
{
    public string PhotoId { get; private set; } = "";
    public string MotionName { get; private set; } = "";
    public string SpeechKey { get; private set; } = "";

    protected override string Key => PhotoId;
    protected override bool IsValidCheck => false;

    public override void Parse(PhotoHintToken token)
    {
        PhotoId = token.photo_id ?? "";
        MotionName = token.motion ?? "";
        SpeechKey = token.speech_key ?? "";
    }
}
