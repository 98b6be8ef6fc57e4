/*
 * Follows items chosen in the HomeEntryPopup into the next stage and through the player's purse.
 * OpenPopup buys one item, plays a first stage and leaves it by losing or pausing; the tests then
 * tap slots and start again. Goods puts coins and items into one text, so that each step of
 * choosing, paying and giving back can be compared. LoseAnswers cuts the connection at the start
 * of a stage to see that nothing is paid twice.
 */
using PB.Item;

namespace Zorpa.Tests;

/// <summary>What is taken along into a stage, by taps and with the real server.</summary>
public sealed class ItemsForStageTests : WholeStageTest
{
    /// <summary>
    /// InBag is owned once before the popup opens. ForSale costs 450 coins and Dearer 600, so the
    /// 700 coins of the player pay for either but not for both.
    /// </summary>
    private const string InBag = "item_out_5bomb", ForSale = "item_out_6bomb", Dearer = "item_out_rainbow";

    private static Player Player => AppDirector.Player!;

    private static string Goods => $"{Player.Wallet.Coins} coins, {Player.GetGoodCount(InBag)} + {Player.GetGoodCount(ForSale)} items";

    [Theory]
    [InlineData("lost")]
    [InlineData("paused")]
    [InlineData("lost, and then the connection")]
    public void What_was_chosen_lies_on_the_board_before_the_first_shot_and_is_paid_once(string what)
    {
        OpenPopup(isFail: what != "paused");
        Tap(InBag);
        Tap(ForSale);
        // Coins are taken off as soon as an item is chosen (700 - 450 = 250), while the owned item
        // is still counted until the stage begins.
        Assert.Equal("250 coins, 1 + 0 items", Goods);

        if (what.EndsWith("connection", StringComparison.Ordinal)) LoseAnswers();
        Host.Tap(UIManager.GetUI<HomeEntryPopup>()!.Object.FindNamed(what == "paused" ? "Start" : "Restart")!);
        if (what.EndsWith("connection", StringComparison.Ordinal))
        {
            Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()));
            // The server has already booked the lost start, so the repeated one must not take the
            // items or coins again.
            Backend.Answer = Forward;
            Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        }
        Assert.True(Host.StepUntil(() => !UIManager.IsActivated<HomeEntryPopup>() && Shot.IsAwaited), "The stage doesn't begin.");

        Assert.Equal((1, 1), (Count(BubbleType.LineBomb), Count(BubbleType.BigBomb)));
        Assert.Equal("250 coins, 0 + 0 items", Goods);
        // Signing in again checks the same goods after a fresh login, not just what the running
        // game had worked out.
        SignIn();
        Assert.Equal("250 coins, 0 + 0 items", Goods);
    }

    [Fact]
    public void From_the_press_until_the_stage_nothing_else_can_be_touched()
    {
        OpenPopup(isFail: true);
        Host.Tap(UIManager.GetUI<HomeEntryPopup>()!.Object.FindNamed("Restart")!);
        var openSteps = 0;
        Assert.True(Host.StepUntil(() =>
        {
            // Asked again while the Host steps, so one moment without a busy flag or a loading
            // screen is enough to be counted.
            if (!UIManager.IsBusy && !LoadingManager.IsLoadingActive) openSteps++;
            return SceneManager.State == SceneManager.SceneLoadingState.UNCOVER;
        }));
        Assert.Equal(0, openSteps);
    }

    [Fact]
    public void Nothing_is_chosen_that_the_purse_cannot_pay()
    {
        OpenPopup(isFail: true);
        Tap(ForSale);
        Tap(Dearer);
        Assert.Equal((true, "250 coins, 1 + 0 items"), (Host.Scenes.Find<ImagePopup>().Exists(), Goods));
        // The refused item isn't chosen, and ForSale stays chosen at 250 coins.
        Host.Scenes.Find<ImagePopup>()!.OnClickCancel();
        // A second tap gives the item back, 250 + 450 = 700, and Dearer can then be paid: 700 -
        // 600 = 100.
        Tap(ForSale);
        Tap(Dearer);
        Assert.Equal((false, "100 coins, 1 + 0 items"), (Host.Scenes.Find<ImagePopup>().Exists(), Goods));
        // Hiding the popup without a start returns the 600 coins.
        UIManager.GetUI<HomeEntryPopup>()!.Object.IsActive = false;
        Assert.Equal("700 coins, 1 + 0 items", Goods);
    }

    /// <summary>The server hears everything, and nobody hears the server.</summary>
    private void LoseAnswers() => Backend.Answer = call =>
    {
        // The call is forwarded before its answer is dropped, so the server acts on it. Other
        // calls keep their answers.
        var answer = Forward(call);
        return call.Path.Contains("gamestart") ? null : answer;
    };

    /// <summary>A stage was played, and one thing was bought for the next.</summary>
    private void OpenPopup(bool isFail)
    {
        // Bought before the sign-in, so that the player signs in with the item in the bag.
        Server.Request<PBPurchaseResponse>(ServerAPI.PURCHASE, new PBPurchaseRequest { ShopProductList = { "buy_item_out_5bomb" } }, null);
        SignIn();
        Choose();
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
        // Both ways lead to the same popup, but its button is "Restart" after a loss and "Start"
        // after a pause.
        if (isFail)
        {
            Game.Cycle.GoLose();
        }
        else
        {
            UIManager.GetUI<InGameTopBg>()!.OnClickPause();
            UIManager.GetUI<InGamePause>()!.OnClickRestart();
        }
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeEntryPopup>), "There is no other try.");
        Wait(1);
    }

    private void Tap(string itemId)
    {
        Host.Tap(Host.Scenes.FindAll<OutGameItemSlot>().Find(slot => slot.ItemId == itemId)!.Object.FindNamed("Slot")!);
        Wait(0.5f);
    }

    private static int Count(BubbleType type) => Game.Grid.GetCellList().Count(cell => cell.BubbleType == type);
}
