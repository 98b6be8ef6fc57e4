using PB.Event;

namespace Zorpa;

/// <summary>Stages with rewards of which there are only so many.</summary>
[Bundleable("Home_LimitedRewardEvent")]
[Later("the stages and their rewards")]
public class HomeLimitedReward : EventStagesScreen
{
    /// <summary>One of the stages was just won, and the screen hasn't shown it yet.</summary>
    public static bool NeedStageRewardCinematicPlay
    {
        get => StageNews.Current.IsLimitedWon;
        set => StageNews.Current.IsLimitedWon = value;
    }

    /// <summary>That win also brought the grand reward.</summary>
    public static bool ReceivedLimitedReward
    {
        get => StageNews.Current.IsGrandRewardWon;
        set => StageNews.Current.IsGrandRewardWon = value;
    }

    public void SetData(PBLimitRewardEventMaster master) { }
}
