namespace Zorpa;

/// <summary>The challenges, group by group.</summary>
[Bundleable("Home_ChallengeList")]
[Later("the list")]
public class HomeChallengeMain : EventStagesScreen
{
    /// <summary>A challenge was just won, and the list hasn't shown it yet.</summary>
    public static bool NEED_SHOW_ITEM_APPEAR
    {
        get => StageNews.Current.IsChallengeWon;
        set => StageNews.Current.IsChallengeWon = value;
    }

    /// <summary>After a stage: what it has changed, and what a whole group brings.</summary>
    public void PlayCinematic() { }
}
