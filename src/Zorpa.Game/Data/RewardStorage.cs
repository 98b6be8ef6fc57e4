namespace Zorpa;

/// <summary>What the player has got already and a screen has still to show.</summary>
public static class RewardStorage
{
    private static Rewards Current => Host.Current.Service<Rewards>();

    /// <summary>For the stage that was just won, in the order in which they came.</summary>
    public static IReadOnlyDictionary<string, int> Reward => Current.Stage;

    /// <summary>For completing an episode.</summary>
    public static IReadOnlyDictionary<string, int> EpisodeRewardInfo => Current.Episode;

    /// <summary>For moving to another account.</summary>
    public static IReadOnlyDictionary<string, int> MigrationRewardInfo => Current.Migration;

    public static bool HasEpisodeReward => Current.Episode.Count > 0;

    /// <summary>The town ignores touches meanwhile.</summary>
    public static bool IsBusy { get => Current.IsBusy; set => Current.IsBusy = value; }

    public static void AddReward(string itemId, int count) => Current.Stage.AddOrPlus(itemId, count);

    public static void AddEpisodeReward(string itemId, int count) => Current.Episode.AddOrPlus(itemId, count);

    public static void AddMigrationReward(string itemId, int count) => Current.Migration.AddOrPlus(itemId, count);

    public static int GetRewardCount(string itemId) => Reward.GetSafe(itemId);

    /// <summary>The first reward of a type; null when there is none.</summary>
    public static string? GetRewardId(ItemType type) => Reward.Keys.FirstOrDefault(id => MasterData.GetItem(id)?.Type == type);

    public static void ClearMigrationReward() => Current.Migration.Clear();

    public static void ClearReward()
    {
        ClearPlayedReward();
        ClearMigrationReward();
    }

    /// <summary>What moving to another account brought is told at the title.</summary>
    public static void ClearPlayedReward()
    {
        Current.Stage.Clear();
        Current.Episode.Clear();
    }

    private sealed class Rewards
    {
        public OrderedDictionary<string, int> Stage { get; } = [];
        public OrderedDictionary<string, int> Episode { get; } = [];
        public OrderedDictionary<string, int> Migration { get; } = [];
        public bool IsBusy { get; set; }
    }
}
