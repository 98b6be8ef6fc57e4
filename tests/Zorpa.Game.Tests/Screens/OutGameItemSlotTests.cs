/*
 * Drives the item slot in the popup before a stage and reads its look from the animator state.
 * Offer gives the player items and the server a product, then opens the popup; a tap on the slot
 * chooses the item or puts it back, and the popup's Ok sends the start request. The tests compare
 * the look with what that request names as used or bought, and with wallet and inventory when a
 * start is refused, the shop comes between or the time runs out.
 */
using PB.Common;
using PB.Enum;
using PB.Item;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>The row of things before a stage, and what the server hears of it.</summary>
public sealed class OutGameItemSlotTests : StageEndTest
{
    /// <summary>
    /// The second one is had for a time: its amount in the inventory is the moment it ends, in Unix
    /// milliseconds.
    /// </summary>
    private const string Item = "item_out_5bomb", TimeItem = "item_out_5bomb_time";

    private static Player Player => AppDirector.Player!;

    private static OutGameItemSlot Slot => Host.Current.Scenes.FindAll<OutGameItemSlot>()[0];

    private static string? Look => Slot.Object.Need<Animator>().State;

    /// <summary>
    /// Time goes before number, and number before buying: with two in hand and time left, only the
    /// timed item is used. An empty billing id means that it can't be bought, so without any in
    /// hand the slot is locked and a tap changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, false, "buy_item_out_5bomb", "Buy", "Check", "", "buy_item_out_5bomb")]
    [InlineData(2, false, "buy_item_out_5bomb", "Number", "Check", Item, "")]
    [InlineData(2, false, "", "NumberFree", "CheckFree", Item, "")]
    [InlineData(0, true, "", "Time", "Time", TimeItem, "")]
    [InlineData(2, true, "buy_item_out_5bomb", "Time", "Time", TimeItem, "")]
    [InlineData(0, false, "", "Lock", "Lock", "", "")]
    public void A_touch_takes_it_along_as_it_can_be_had(
        int count, bool isFree, string billingId, string look, string touched, string used, string bought)
    {
        Offer(count, isFree ? 60 : 0, billingId);
        Assert.Equal(look, Look);
        Slot.OnClickItemButton();
        Assert.Equal(touched, Look);

        UIManager.GetUI<HomeEntryPopup>()!.OnClickOk();
        Wait(1.5f);
        var request = Message.Create<PBGameStartRequest>(Backend.Calls.Find(call => call.Path.Contains("gamestart"))!.Body);
        Assert.Equal((used, bought), (string.Join(' ', request.OutGameItem), string.Join(' ', request.OutGameProduct)));
        // The selection holds the plain id even where the request names the timed one.
        Assert.Equal(look == "Lock" ? [] : [Item], StageManager.SelectedOutGameItems);
    }

    [Fact]
    public void Put_back_it_stays_at_home()
    {
        Offer(count: 1);
        Slot.OnClickItemButton();
        Slot.OnClickItemButton();
        Assert.Equal("Number", Look);
    }

    [Fact]
    public void A_lesson_gives_what_the_player_has_none_of()
    {
        Offer(count: 0);
        var popup = UIManager.GetUI<HomeEntryPopup>()!;
        // The row for lessons starts out inactive, so a search without withInactive would miss it.
        var row = popup.Object.FindNamed("TutorialItems", withInactive: true)!;
        row.IsActive = true;
        var slot = row.Find<OutGameItemSlot>()!;
        // The product list was filled by Offer, which therefore has to come first.
        slot.SetSlot(HomeBaseEntryPopup.OutGameProductInfo[0], popup);
        var looks = new List<string?> { slot.Object.Need<Animator>().State };
        for (var i = 0; i < 2; i++)
        {
            slot.OnClickItemButton();
            looks.Add(slot.Object.Need<Animator>().State);
        }
        Assert.Equal(["NumberFree", "TutorialCheck", "NumberFree"], looks);
    }

    [Fact]
    public void A_refused_start_leaves_everything_chosen_and_nothing_used()
    {
        Offer(count: 1);
        Slot.OnClickItemButton();
        Backend.Answer = call => call.Path.Contains("gamestart")
            ? new Answer(206, new PBValidationResponse { ErrorCode = 1011 })
            : new Answer(200);
        UIManager.GetUI<HomeEntryPopup>()!.OnClickOk();
        Wait(0.1f);
        // This tap falls while the start is still under way. It must not put the item back, so the
        // look is still Check afterwards.
        Slot.OnClickItemButton();
        Wait(1.5f);
        Assert.Equal(("Check", 1, 0), (Look, Player.GetGoodCount(Item), CountStorage.Get(Item)));
        Assert.True(Host.Scenes.Find<BaseDialogue>().Exists());
        Assert.Empty(StageManager.SelectedOutGameItems);
    }

    [Fact]
    public void An_offer_that_changed_is_shown_anew()
    {
        Offer(count: 0);
        // This refusal makes the popup fetch the products again after the Ok, and the new price of
        // 500 takes the place of 300.
        Backend.Answer = call => call.Path.Contains("gamestart")
            ? new Answer(206, new PBValidationResponse { ErrorCode = 1808 })
            : new Answer(200, call.Path.Contains("outgame") ? Products(price: 500) : null);
        UIManager.GetUI<HomeEntryPopup>()!.OnClickOk();
        Wait(1.5f);
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        Wait(0.5f);
        Assert.Contains(Slot.Object.FindAll<Text>(), text => text.Value == "500");
    }

    [Fact]
    public void What_the_player_cannot_pay_any_more_after_the_shop_is_put_back()
    {
        Offer(count: 0);
        Player.Wallet.SetCoin(400, 0);
        Slot.OnClickItemButton();
        // Choosing takes the price from the wallet at once: 400 less 300 leaves 100.
        Assert.Equal(("Check", 100), (Look, Player.Wallet.Coins));
        UIManager.PushState();
        UIManager.CloseUI<HomeEntryPopup>();
        // The 200 coins on the way back are fewer than the price of 300, so the choice is dropped.
        // The wallet has to stay at 200, with nothing taken and nothing given back.
        Player.Wallet.SetCoin(200, 0);
        UIManager.PopState();
        Assert.Equal(("Buy", 200), (Look, Player.Wallet.Coins));
    }

    [Fact]
    public void When_its_time_is_over_it_counts_again()
    {
        Offer(count: 1, seconds: 2);
        // The half second in Offer and these 1.5 use up the two seconds without going beyond them;
        // a longer wait would miss the Time look. The next 1.5 go past the end.
        Wait(1.5f);
        Assert.Equal("Time", Look);
        Wait(1.5f);
        Assert.Equal(("Number", true), (Look, Host.Scenes.Find<BaseDialogue>().Exists()));
    }

    /// <summary>The first of the row, in a popup that begins a stage.</summary>
    private void Offer(int count, int seconds = 0, string billingId = "buy_item_out_5bomb")
    {
        Player.Inventory.SetItem(Item, count);
        // With zero seconds the end is now, so the timed item is already over when the popup
        // opens.
        Player.Inventory.SetItem(TimeItem, TimeManager.NowUnixTimeMilliSeconds + seconds * 1000);
        Backend.Answer = call => new Answer(200, call.Path.Contains("outgame")
            ? Products(300, billingId)
            : new PBGameStartResponse());
        // The popup is opened in the callback, since its slots are built from the products that
        // the server sends.
        HomeBaseEntryPopup.UpdateOutGameProductDataInfo(() => UIManager.ShowUI<HomeEntryPopup>());
        Wait(0.5f);
    }

    private static PBOutgameProductResponse Products(int price, string billingId = "buy_item_out_5bomb") => new()
    {
        OutgameProductInfo = { new PBOutgameProductInfo { ItemId = Item, BillingId = billingId, SellType = PBSellType.SellCoin, Price = price } },
    };
}
