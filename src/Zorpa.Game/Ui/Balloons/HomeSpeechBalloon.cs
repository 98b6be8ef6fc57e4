namespace Zorpa;

/// <summary>What somebody in the town says.</summary>
[Bundleable("home_speechballoon")]
[Later("its words")]
public class HomeSpeechBalloon : BaseBalloon
{
    public override BalloonType Type => BalloonType.Speech;
}
