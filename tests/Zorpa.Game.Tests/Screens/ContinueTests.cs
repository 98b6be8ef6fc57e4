/*
 * Tests the popup that offers a lost player more balls for rubies. Offer opens it with the product
 * in _offer and a callback that notes the outcome: "+5" for going on with five balls, "lost" for
 * giving up. Tests change _offer, the wallet or the backend's answer first, press buttons and then
 * compare the noted outcome with the purchases sent. An empty list of outcomes means that nothing
 * has been decided yet.
 */
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;
using PB.Stage;

namespace Zorpa.Tests;

public sealed class ContinueTests : StageEndTest
{
    private const string Buying = "/api/game/continue/";

    /// <summary>
    /// The test framework makes a new instance of the class for each test, so changes to the offer
    /// don't reach the next one.
    /// </summary>
    private readonly PBIngameProductInfo _offer = new()
    {
        BillingId = "buy_item_con_bubble5",
        ItemId = "item_con_bubble5",
        SellType = PBSellType.SellRuby,
        Price = 10,
    };

    /// <summary>What whoever opened it was told.</summary>
    private string Answers => string.Join(' ', Heard);

    /// <summary>
    /// Filters by the buying address, since other calls may land in the same record.
    /// </summary>
    private IEnumerable<Call> Purchases => Backend.Calls.Where(call => call.Path == Buying);

    /// <summary>
    /// Ten rubies are exactly the price of the standard offer.
    /// </summary>
    public ContinueTests() => AppDirector.Player!.Wallet.SetRuby(10, 0);

    private ContinuePopup Offer()
    {
        var popup = UIManager.ShowUI<ContinuePopup>()!;
        popup.SetContinueItem(_offer);
        popup.SetCallback((isGoingOn, balls) => Hear(isGoingOn ? $"+{balls}" : "lost"));
        return popup;
    }

    /// <summary>
    /// A rate of 30 alone changes nothing and the price stays 10. Only when a sale is also
    /// registered for this billing id does the popup show 30% and ask for 7.
    /// </summary>
    [Theory]
    [InlineData(0, false, 10)]
    [InlineData(30, false, 10)]
    [InlineData(30, true, 7)]
    public void The_price_that_is_seen_is_the_one_that_is_needed(int rate, bool isOnSale, int price)
    {
        (_offer.SaleRate, _offer.SalePrice) = (rate, 7);
        var sale = new PBItemSaleEventMaster { ItemSaleInfo = { new PBItemSaleInfo { BillingId = _offer.BillingId, EventBillingId = "sale" } } };
        if (isOnSale) ItemSaleEvent.SetSaleEventItems(new PBItemSaleEvent { Event = { sale } });
        var popup = Offer();
        // Either the normal button or the one with the rate is shown; the words of the hidden one
        // are null.
        Assert.Equal(isOnSale ? (null, "30%") : ("Play on", null), (Words(popup, "Normal"), Words(popup, "Rate")));
        Assert.Contains(popup.Object.FindAll<Text>(), text => text.Value == $"{price}");

        // One ruby short must give a message and no purchase; with exactly the price, a purchase
        // goes out. This checks that the shown price is also the one compared with the wallet.
        AppDirector.Player!.Wallet.SetRuby(price - 1, 0);
        popup.OnClickOk();
        Wait(0.2f);
        Assert.Empty(Purchases);
        Assert.NotNull(Read<ImagePopup>());
        AppDirector.Player.Wallet.SetRuby(price, 0);
        popup.OnClickOk();
        Wait(0.2f);
        Assert.Single(Purchases);
    }

    [Fact]
    public void Who_has_no_rubies_finds_some_in_the_shop_and_comes_back_to_the_offer()
    {
        AppDirector.Player!.Wallet.SetRuby(0, 0);
        var popup = Offer();
        popup.OnClickOk();
        // Agreeing to the message opens the ruby shop in place of the offer. Nothing may be
        // reported meanwhile, as the offer is only hidden and comes back when the shop closes.
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        var shop = UIManager.GetUI<HomeShop>()!;
        Assert.True(shop.IsRubyShop() && shop.IsActive && !popup.IsActive);
        shop.OnClickClose();
        Assert.True(popup.IsActive && Heard.Count == 0);
        // The second press covers a popup that asks once more before it gives up.
        popup.OnClickClose();
        popup.OnClickClose();
        Assert.Equal(("lost", false), (Answers, popup.IsActive));
    }

    /// <summary>
    /// The number of balls follows the item, not the price: a free one still brings five. The
    /// package has no number in its name and brings seven, and an item that isn't meant for going
    /// on brings none.
    /// </summary>
    [Theory]
    [InlineData("item_con_bubble3", 10, "+3")]
    [InlineData("item_con_cell7", 10, "+7")]
    [InlineData("item_con_bubble5", 0, "+5")]
    [InlineData("package_grand_comeback", 10, "+7")]
    [InlineData("ruby", 10, "+0")]
    public void The_item_says_how_many_balls_come(string itemId, int price, string heard)
    {
        Server.Cookie = "";
        (_offer.ItemId, _offer.Price) = (itemId, price);
        var popup = Offer();
        Click(popup, price == 0 ? "Free" : "Normal");
        // The count reads 2 after one purchase; before it, a request carries a fail count of 1.
        Assert.Equal((heard, false, 2), (Answers, popup.IsActive, StageManager.GetContinueCount()));
    }

    [Fact]
    public void What_was_bought_arrives_and_nothing_can_be_decided_before()
    {
        Backend.Answer = _ => new Answer(200, new PBPurchaseResponse
        {
            FreeRuby = 1,
            UserItemList = { new PBUserItem { ItemId = "item_con_bubble5", Amount = 1 }, new PBUserItem { ItemId = "item_in_hammer", Amount = 2 } },
        });
        var popup = Offer();
        popup.OnClickOk();
        // The second press and the closing come while the first request is under way. Both must be
        // ignored: nothing is heard yet, and one purchase is found below.
        popup.OnClickOk();
        popup.OnClickClose();
        Assert.Empty(Heard);
        Wait(0.5f);
        Assert.Equal("+5", Answers);
        var request = Message.Create<PBGameContinueRequest>(Assert.Single(Purchases).Body);
        Assert.Equal((12, 1, _offer.BillingId), (request.StageNo, request.FailCount, request.BillingId));
        var player = AppDirector.Player!;
        // The wallet takes the balance from the answer, 1, rather than working out 10 - 10 = 0.
        // The bought item is counted in CountStorage, while the hammers go into the inventory.
        Assert.Equal((1, 2, 1), (player.Wallet.Rubies, player.Inventory.GetItem("item_in_hammer"), CountStorage.Get("item_con_bubble5")));
    }

    [Fact]
    public void Without_an_answer_the_same_request_goes_out_again_so_that_it_is_paid_once()
    {
        // Null stands for a server that doesn't answer, unlike a refusal, which has a status.
        Backend.Answer = _ => null;
        var popup = Offer();
        popup.OnClickOk();
        Wait(5);
        var question = Host.Scenes.Find<ImagePopup>()!;
        Assert.Contains(question.Object.FindAll<Text>(), text => text.Value == "Try again");
        // Cancelling the question doesn't decide the offer: the popup stays and can be pressed
        // again.
        question.OnClickCancel();
        popup.OnClickOk();
        Wait(5);
        Assert.True(popup.IsActive && Heard.Count == 0);

        Backend.Answer = _ => new Answer(200, new PBPurchaseResponse());
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait(0.5f);
        Assert.Equal(("+5", false), (Answers, popup.IsActive));
        // Each attempt carries the same transaction header, by which repeated requests can be told
        // to be one purchase.
        Assert.Single(Purchases.Select(call => call.Headers["trid"]).Distinct());
        Assert.False(UIManager.IsActivated<HomeTopBar>());
    }

    [Fact]
    public void What_was_refused_can_be_tried_anew()
    {
        // A refusal is an answer, so the popup shows it and lets the player press again.
        Backend.Answer = _ => new Answer(206, new PBValidationResponse { ErrorCode = 1810 });
        var popup = Offer();
        popup.OnClickOk();
        Wait(0.5f);
        Assert.NotNull(Read<ImagePopup>());
        Backend.Answer = _ => new Answer(200, new PBPurchaseResponse());
        popup.OnClickOk();
        Wait(0.5f);
        Assert.Equal(("+5", false), (Answers, popup.IsActive));
    }

    [Fact]
    public void An_offer_that_changed_is_asked_for_anew()
    {
        // Buying is refused with 1808 throughout, while any other call gets a new offer with three
        // balls for 4 rubies.
        Backend.Answer = call => call.Path == Buying
            ? new Answer(206, new PBValidationResponse { ErrorCode = 1808 })
            : new Answer(200, new PBIngameProductInfo { ItemId = "item_con_bubble3", SellType = PBSellType.SellRuby, Price = 4 });
        var popup = Offer();
        popup.OnClickOk();
        Wait(0.5f);
        // Agreeing to the dialogue fetches the offer again, and the open popup takes over the new
        // price.
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        Wait(0.5f);
        Assert.Contains("/api/shop/continue/info?failCount=1", Backend.Paths);
        Assert.Contains(popup.Object.FindAll<Text>(), text => text.Value == "4");

        popup.OnClickOk();
        Wait(0.5f);
        // Cancelling here gives up the game at once, without a press on the popup's own close
        // button.
        Host.Scenes.Find<BaseDialogue>()!.OnClickCancel();
        Assert.Equal(("lost", false), (Answers, popup.IsActive));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    public void Who_is_nearly_there_is_asked_twice(int missing, int presses)
    {
        // The goals have to be chosen before the popup opens. With two missing the first press
        // only asks again; with three it ends the game.
        SampleStage.Choose(goals: ("Gavri", missing));
        var popup = Offer();
        for (var press = 1; press <= presses; press++)
        {
            // Checked before each press, so that the outcome can come only from the last one.
            Assert.Empty(Heard);
            popup.OnClickClose();
        }
        Assert.Equal(("lost", false), (Answers, popup.IsActive));
    }
}
