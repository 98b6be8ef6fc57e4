using PB.Enum;
using PB.Item;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa.Backend;

/// <summary>What a win brings at once: a reward for the stage itself, and coins for all that is left of it.</summary>
internal sealed class ClearBonus(Tables tables)
{
    /// <summary>What the game calls a ball that wasn't shot.</summary>
    private const string Ball = "shooting_bubble";

    /// <summary>What it calls a coin of the coin game, where nothing else counts.</summary>
    private const string Coin = "coin";

    /// <summary>More than any stage ends with, whatever was added to its balls on the way.</summary>
    private const int MostBalls = 99;

    /// <summary>As many as the game counts.</summary>
    private const int MostCoins = 200;

    public IEnumerable<PBItemReward> Rewards(Stage stage, IEnumerable<PBBubbleBonus> left)
    {
        var type = stage.Balance.StageType == PBStageType.Extra ? "extra" : "main";
        var bonus = tables.ClearBonuses.FirstOrDefault(row => row.stage_type == type && row.difficulty == stage.Balance.Difficulty);
        PBItemReward[] rewards =
        [
            new() { ItemId = "coin", Count = (bonus?.coin ?? 0) + Coins(stage, left) },
            new() { ItemId = "star", Count = bonus?.star ?? 0 },
        ];
        return rewards.Where(reward => reward.Count > 0);
    }

    /// <summary>Whatever a request claims, each cell holds one bubble at most.</summary>
    private int Coins(Stage stage, IEnumerable<PBBubbleBonus> left)
    {
        if (stage.Balance.StageType.IsTutorial(stage.Balance.StageNo))
            return Math.Clamp(left.FirstOrDefault(bonus => bonus.BubbleType == Coin)?.Count ?? 0, 0, MostCoins);
        var (balls, bubbles, coins) = (MostBalls, stage.CellCount, 0);
        foreach (var bonus in left)
        {
            ref var most = ref bonus.BubbleType == Ball ? ref balls : ref bubbles;
            var count = Math.Clamp(bonus.Count, 0, most);
            most -= count;
            coins += count * (tables.BubbleCoins.FirstOrDefault(row => row.bubble_type == bonus.BubbleType)?.coin ?? 0);
        }
        return coins;
    }
}
