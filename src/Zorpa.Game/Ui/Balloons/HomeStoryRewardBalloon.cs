namespace Zorpa;

/// <summary>A story has a reward to give.</summary>
[Bundleable("Home_StoryRewardBalloon")]
public sealed class HomeStoryRewardBalloon : BaseBalloon
{
    public override BalloonType Type => BalloonType.StoryReward;

    /// <param name="time">In seconds; 0 shows it until somebody hides it.</param>
    public new void Show(float time) => base.Show(time);
}
