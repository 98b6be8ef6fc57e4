namespace Zorpa;

/// <summary>What somebody in the town would like.</summary>
[Bundleable("home_hintspeechballoon")]
public sealed class HomeHintSpeechBalloon : TalkingBalloon
{
    public override BalloonType Type => BalloonType.HintSpeech;
}
