namespace Zorpa;

/// <summary>What somebody in the town says.</summary>
[Bundleable("home_speechballoon")]
public class HomeSpeechBalloon : TalkingBalloon
{
    public override BalloonType Type => BalloonType.Speech;
}
