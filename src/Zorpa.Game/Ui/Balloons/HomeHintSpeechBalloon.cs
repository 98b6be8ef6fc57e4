namespace Zorpa;

/// <summary>What somebody in the town would like.</summary>
[Bundleable("home_hintspeechballoon")]
[Later("its words")]
public class HomeHintSpeechBalloon : BaseBalloon
{
    public override BalloonType Type => BalloonType.HintSpeech;
}
