namespace Zorpa;

/// <summary>A story has a reward to give.</summary>
[Bundleable("Home_StoryRewardBalloon")]
public sealed class HomeStoryRewardBalloon : BaseBalloon
{
    public override BalloonType Type => BalloonType.StoryReward;
}
