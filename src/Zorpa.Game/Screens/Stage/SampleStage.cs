using PB.Enum;
using PB.Event;
using PB.Stage;

namespace Zorpa;

/// <summary>The stage that the samples of its screens are about.</summary>
public static class SampleStage
{
    /// <summary>Makes it the current one, with three goals unless others are given.</summary>
    public static void Choose(
        int no = 12,
        PBStageType type = PBStageType.Main,
        GameMode mode = GameMode.MAIN,
        GameDifficulty difficulty = GameDifficulty.NORMAL,
        params (string Type, int Count)[] goals)
    {
        SampleGame.Begin();
        RewardStorage.ClearReward();
        if (goals is []) goals = mode == GameMode.BOSS ? [("Snake", 40)] : [("Gavri", 30), ("MusicNote", 5), ("Leaf", 12)];
        StageManager.SetStageInfo(no, type);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse
        {
            StageBalance = new PBStageBalance { StageNo = no, StageType = type, GameMode = (int)mode, Difficulty = (int)difficulty },
        };
        StageManager.BalanceInfo.StageGoalList.AddRange(
            goals.Select(goal => new PBStageGoal { GoalType = goal.Type, GoalCount = goal.Count }));
        // For buttons that lead to a stage.
        Server.SetLocalRequest(ServerAPI.STAGE_BALANCE, StageManager.BalanceInfo);
    }

    /// <summary>To take along: one in the bag, one for sale, one on sale, and one that is free for another minute.</summary>
    public static void OfferItems()
    {
        Server.Cookie = "somebody";
        HomeBaseEntryPopup.OutGameProductInfo =
        [
            new() { ItemId = "item_out_5bomb" },
            new() { ItemId = "item_out_6bomb", BillingId = "buy_item_out_6bomb", SellType = PBSellType.SellCoin, Price = 450 },
            new() { ItemId = "item_out_rainbow", BillingId = "buy_item_out_rainbow", SellType = PBSellType.SellCoin, Price = 750, SalePrice = 600, SaleRate = 20 },
            new() { ItemId = "item_out_mix", BillingId = "buy_item_out_mix" },
        ];
        AppDirector.Player!.Inventory.SetItem("item_out_5bomb", 2);
        AppDirector.Player.Inventory.SetItem("item_out_mix_time", TimeManager.NowUnixTimeMilliSeconds + 59_000);
    }

    /// <summary>Near the end of a game: of its goals only two notes are missing.</summary>
    public static void ChooseNearlyWon() => Choose(goals: [("Gavri", 0), ("MusicNote", 2), ("Leaf", 0)]);

    /// <summary>A step of a ladder with three of them.</summary>
    public static void Climb(int step = 1)
    {
        const int EventNo = 7;
        Choose(no: step, type: PBStageType.Gostop);
        var ladder = new PBGostopEventMaster { EventMaster = new PBEventMaster { EventNo = EventNo } };
        for (var seq = 1; seq <= 3; seq++) ladder.GostopEvent.Add(new PBGostopEvent { Seq = seq, StageNo = seq, ItemCount = seq * 100 });
        (GoStopInformation.CurrentGoStopEvent, GoStopInformation.CurrentGoStopStage) = (ladder, ladder.GostopEvent[step - 1]);
        StageManager.SetStageInfo(step, PBStageType.Gostop, EventNo, step);
    }

    /// <summary>Shows how far its goals have come, which screens otherwise learn from the running stage.</summary>
    public static void ShowProgress(BaseUI screen)
    {
        foreach (var goal in screen.Object.FindAll<BaseClearChecker>())
        {
            if (goal is PercentClearChecker boss) boss.Current = boss.Goal * 3 / 5;
            goal.UpdateCountImmediately();
            goal.UpdateClearUI();
        }
    }
}
