/*
 * Plays a stage until the player lacks rubies or coins, buys them in the shop and checks that the
 * way back is clean. Both tests hand their purchase to ComeBackFromShop, which compares the open
 * screens before and after the trip. The button that wanted too much is then tapped again, and the
 * log has to be empty.
 */
using PB.Enum;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>Who runs out of something in a stage finds it in the shop, and the stage goes on.</summary>
public sealed class WayToShopTests : WholeStageTest
{
    /// <summary>
    /// Sorted type names, so that two snapshots are equal whatever order the scene lists its
    /// screens in.
    /// </summary>
    private string Open =>
        string.Join(' ', Host.Scenes.FindAll<BaseUI>().Select(screen => screen.GetType().Name).Order());

    [Fact]
    public void A_continue_can_be_paid_with_rubies_from_the_shop()
    {
        Choose(stage =>
        {
            // One ball against goals of 999 each: the first shot uses up the balls without
            // winning.
            stage.StageBalance.BallCount = 1;
            foreach (var goal in stage.StageGoalList) goal.GoalCount = 999;
        });
        Assert.True(Host.StepUntil(() =>
        {
            if (Shot.IsAwaited) Shot.Make();
            return UIManager.IsActivated<ContinuePopup>();
        }), "No continue is offered.");
        Host.Step(60);
        // With an empty wallet the tap on "Normal" can't pay and has to lead to the shop.
        AppDirector.Player!.Wallet.SetRuby(0, 0);
        ComeBackFromShop("Normal", buy: () =>
        {
            Tap(Host.Scenes.FindAll<Text>().Find(text => text.Value == "26")!);
            Tap(Host.Scenes.Find<Sdk.Sheet>()!.Object.FindAll<Text>().Find(text => text.Value == "$1.99")!);
        });
        Tap("Normal");
        Assert.True(Host.StepUntil(() => Shot.IsAwaited), "The stage doesn't go on.");
        Assert.Empty(Logged);
    }

    [Fact]
    public void An_item_that_is_too_dear_waits_with_the_stage()
    {
        Choose();
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
        UIManager.ShowUI<HomeBuyItemPopup>()!.SetItem(new PBIngameProductInfo
        {
            BillingId = "buy_item_in_hammer",
            ItemId = "item_in_hammer",
            SellType = PBSellType.SellCoin,
            Price = 4000,
        });
        Host.Step(60);
        ComeBackFromShop("Buy", buy: () =>
        {
            Tap(Host.Scenes.FindAll<Text>().Find(text => text.Value == "3300")!);
            Tap("Ok");
        });
        Tap("Buy");
        Assert.Empty(Logged);
    }

    /// <param name="button">Wants more than there is.</param>
    private void ComeBackFromShop(string button, Action buy)
    {
        // Taken before the first tap, because the screen that wanted the money has to be there
        // again once the shop closes.
        var before = Open;
        Tap(button);
        Tap("Ok");
        buy();
        Tap("Close");
        Assert.Equal(before, Open);
    }

    private void Tap(string button) => Tap(Host.Scenes.FindAll<Button>().Last(one => one.Object.Name == button));

    private void Tap(Component thing)
    {
        Host.Tap(thing.Object);
        Host.Step(60);
    }
}
