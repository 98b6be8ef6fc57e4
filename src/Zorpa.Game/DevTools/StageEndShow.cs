/*
 * Sets up a made-up player, stage and goals without a server, then opens one of the screens that
 * surround a stage's end. The words in _moment steer everything: some pick the screen, others vary
 * the stage, the goals or the offer. OnStarted fills the shared StageManager and the wallet before
 * it opens anything, because the screens are given almost nothing directly.
 */
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;
using PB.Stage;

namespace Zorpa;

/// <summary>Opens what follows a stage as if one had just ended, so that it can be looked at alone.</summary>
public sealed class StageEndShow : Component
{
    /// <summary>What is shown, with what is special about it: "Continue Sale".</summary>
    [Authored] private string _moment = "";

    /// <summary>
    /// Continue is tested first, then Banner, then Entry, so the earliest match wins when several
    /// are named. With none of them the result popup opens: "Hard" alone shows the result of stage
    /// 12 at difficulty 1.
    /// </summary>
    protected override void OnStarted()
    {
        Localizator.PreInit();
        LocalizationManager.Init();
        MasterData.Initialize();
        AppDirector.Player = new Player { InGameCharacterId = "wenri_basic" };
        AppDirector.Player.Wallet.SetChurros(4);
        AppDirector.Player.Wallet.SetCoin(2450, 0);
        AppDirector.Player.Wallet.SetRuby(180, 0);
        var stage = new PBStageBalance { StageNo = Is("Episode") ? 30 : 12, Difficulty = Is("Hard") ? 1 : 0, GameMode = Is("Boss") ? (int)GameMode.BOSS : 0 };
        StageManager.SetStageInfo(stage.StageNo, Is("Challenge") ? PBStageType.Extra : PBStageType.Main);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = stage };
        // Two notes are missing, and of the others nothing.
        (string, int)[] goals = Is("Boss") ? [("Snake", 40)] : [("Gavri", 0), ("MusicNote", 2), ("Leaf", 0)];
        foreach (var (goal, count) in goals)
            StageManager.BalanceInfo.StageGoalList.Add(new PBStageGoal { GoalType = goal, GoalCount = count });
        UIManager.GenerateManager();
        if (Is("Continue")) OfferContinue();
        else if (Is("Banner")) ShowBanner();
        else if (Is("Entry")) UIManager.ShowUI<HomeEntryPopup>();
        else ShowResult();
    }

    private static void ShowBanner()
    {
        UIManager.ShowUI<StageClear>();
        UIManager.ShowUI<StageClearSideEffect>();
    }

    /// <summary>
    /// Rewards go into RewardStorage before the popup opens, since ShowUI is passed none of them.
    /// </summary>
    private void ShowResult()
    {
        RewardStorage.AddReward("coin", 240);
        RewardStorage.AddReward("star", 3);
        if (Is("Episode")) RewardStorage.AddEpisodeReward("ruby", 5);
        UIManager.ShowUI<StageClearPopup>();
    }

    private void OfferContinue()
    {
        // The sale event is registered before the popup is created. Its numbers must agree with
        // the product below: a price of 10 less 30 percent is the sale price of 7.
        if (Is("Sale"))
        {
            var sale = new PBItemSaleInfo { BillingId = "item_con_bubble5", EventBillingId = "sale" };
            ItemSaleEvent.SetSaleEventItems(new PBItemSaleEvent { Event = { new PBItemSaleEventMaster { ItemSaleInfo = { sale } } } });
        }
        var popup = UIManager.ShowUI<ContinuePopup>()!;
        popup.SetContinueItem(new PBIngameProductInfo
        {
            ItemId = Is("Package") ? "package_comeback" : Is("Boss") ? "item_con_cell5" : "item_con_bubble5",
            SellType = PBSellType.SellRuby,
            Price = Is("Free") ? 0 : 10,
            SalePrice = 7,
            SaleRate = Is("Sale") ? 30 : 0,
        });
        // The answer is only logged, so neither button carries a game on or ends one.
        popup.SetCallback((isGoingOn, balls) => Debug.Log(isGoingOn ? $"{balls} more balls" : "The stage is lost"));
        foreach (var view in popup.Object.FindAll<BaseClearChecker>())
        {
            // The count has to be set before the two updates that follow, or they would run with
            // the earlier value.
            if (Is("Boss")) view.Current = 24;
            view.UpdateCountImmediately();
            view.UpdateClearUI();
        }
    }

    /// <summary>
    /// Case-sensitive, and it matches parts of words too. An empty _moment matches nothing.
    /// </summary>
    private bool Is(string word) => _moment.Contains(word, StringComparison.Ordinal);
}
