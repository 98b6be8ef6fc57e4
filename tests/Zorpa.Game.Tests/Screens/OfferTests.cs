/*
 * Checks the popup that sells offers: which step it shows and sells, how often a product can be
 * bought, what follows when rubies, an answer or the offer's time are missing, and how it closes.
 * Sold builds what the server says has been bought; given to EventManager it is the state before a
 * purchase, and as the backend's answer it is the result. Purchases filters the recorded calls, so
 * a test can prove that a tap sent nothing. The last test covers the popup that asks before rubies
 * are spent.
 */
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa.Tests;

public sealed class OfferTests : ServerTest
{
    /// <summary>
    /// The 1 is the number of the event, and the step's number follows it, so a purchase from any
    /// other offer isn't counted.
    /// </summary>
    private const string Buying = "/api/event/salespopup/purchase/1/";

    public OfferTests()
    {
        Enter("OstrelScene");
        StartPlatform();
        Server.Cookie = "somebody";
    }

    private IEnumerable<Call> Purchases => Backend.Calls.Where(call => call.Path.StartsWith(Buying));

    private static HomeSalesPopup Open(params string[] products)
    {
        var offer = HomeSalesPopup.Sample.Offer(1, products);
        return SampleGame.Show<HomeSalesPopup>(popup => popup.SetData(offer, fromList: false));
    }

    /// <summary>
    /// Single throws unless exactly one text under the button is active, so this also checks that
    /// no two prices show at once.
    /// </summary>
    private static string Price(HomeSalesPopup popup) =>
        popup.Object.FindNamed("Buttons")!.FindAll<Text>().Single(text => text.Object.IsActiveInTree).Value;

    /// <summary>
    /// Each number stands for one purchase of that step, so Sold(1, 1) is the first step bought
    /// twice. The 40 rubies and 4000 coins are fixed, which tells whether a wallet was set from the
    /// answer.
    /// </summary>
    private static PBESalesPopupEventPurchaseResponse Sold(params int[] seqs) => new()
    {
        UserSalesPopupEvent = { seqs.Select(seq => new PBUserSalesPopupEvent { EventNo = 1, Seq = seq }) },
        FreeRuby = 40,
        FreeCoin = 4000,
    };

    [Fact]
    public void What_is_sold_step_by_step_shows_every_step_and_sells_only_the_next()
    {
        // The first step is bought, so the popup opens at the second one, which costs 30.
        EventManager.SetPurchasedSalesPopupEvents(Sold(1).UserSalesPopupEvent);
        var popup = Open("coin_1000", "coin_3200", "coin_6600");
        var pager = popup.Object.Find<FocusItemHorizontalScroll>()!;
        Assert.Equal("30", Price(popup));
        // The steps on either side can be looked at with their prices, 10 and 60, but a tap on
        // them only explains and sends no purchase.
        foreach (var (step, price, word) in new[] { (0, "10", "already"), (2, "60", "One after the other") })
        {
            pager.SetFocus(step);
            Wait(1);
            Assert.Equal(price, Price(popup));
            Host.Tap(popup.Object.FindNamed("Buttons")!);
            Assert.Contains(word, Read<BaseDialogue>());
        }
        Assert.Empty(Purchases);

        Backend.Answer = _ => new Answer(200, Sold(1, 2));
        // The pager counts from zero, so page 1 is the step that the path names 2.
        pager.SetFocus(1);
        Wait(1);
        Host.Tap(popup.Object.FindNamed("Buttons")!);
        Wait(1);
        Assert.Equal($"{Buying}2", Assert.Single(Purchases).Path);
        Assert.Contains("Thank you", Read<BaseDialogue>());
        Assert.Equal((40, 4000, "60"), (AppDirector.Player!.Wallet.Rubies, AppDirector.Player.Wallet.Coins, Price(popup)));

        // With all three bought there is no next step; the popup opens at the last one and refuses
        // it as already bought.
        EventManager.SetPurchasedSalesPopupEvents(Sold(1, 2, 3).UserSalesPopupEvent);
        popup = Open("coin_1000", "coin_3200", "coin_6600");
        Host.Tap(popup.Object.FindNamed("Buttons")!);
        Assert.Equal("60", Price(popup));
        Assert.Contains("already", Read<BaseDialogue>());
    }

    [Fact]
    public void What_the_button_tells_is_bought_though_the_pages_slide_on()
    {
        var popup = Open("buy_package_comeback", "coin_3200");
        popup.Object.Find<FocusItemHorizontalScroll>()!.SetFocus(1);
        // After three steps the pages are still on their way to the second product, while the
        // button still stands for the first. The purchase has to go by the button.
        Host.Step(3);
        popup.OnClickBuy();
        Wait(1);
        UIManager.GetUI<HomeShopPackagePopup>()!.OnClickOk();
        Wait(1);
        Assert.Equal($"{Buying}1", Assert.Single(Purchases).Path);
    }

    [Theory]
    [InlineData(3, "2/3")]
    [InlineData(2, "2/2")]
    [InlineData(0, null)]
    public void One_product_tells_how_often_it_can_still_be_bought(int limit, string? count)
    {
        // One purchase is there before the popup opens, so the one below is the second: 2/3 or
        // 2/2. A limit of zero gives no count line and doesn't stop a third.
        EventManager.SetPurchasedSalesPopupEvents(Sold(1).UserSalesPopupEvent);
        var offer = HomeSalesPopup.Sample.Offer(1, "coin_1000");
        offer.PurchaseLimit = limit;
        var popup = SampleGame.Show<HomeSalesPopup>(popup => popup.SetData(offer, fromList: false));
        Backend.Answer = _ => new Answer(200, Sold(1, 1));
        popup.OnClickBuy();
        Wait(1);
        // The count is the second line of the thanks, and null if there is only one line.
        Assert.Equal(count, Read<BaseDialogue>()!.Split('\n').ElementAtOrDefault(1));

        popup.OnClickBuy();
        Wait(1);
        // With a limit of 2 the second tap sends nothing; otherwise it sends another purchase.
        Assert.Equal(limit == 2 ? 1 : 2, Purchases.Count());
    }

    [Fact]
    public void Who_lacks_rubies_finds_the_shop_and_comes_back_to_the_offer()
    {
        EventManager.SetPurchasedSalesPopupEvents(Sold(1).UserSalesPopupEvent);
        PBPopupEventMaster[] offers = [HomeSalesPopup.Sample.Offer(1, "coin_1000", "coin_3200"), HomeSalesPopup.Sample.Offer(2, "coin_6600")];
        foreach (var offer in offers) offer.Placement = PBPopupEventPlacementType.Home;
        EventManager.EventInfo = new PBContentResponse { PopupEvent = new PBPopupEvent { Event = { offers } } };
        // Five rubies are too few for the second step, which costs 30.
        AppDirector.Player!.Wallet.SetRuby(5, 0);
        EventManager.CheckEventPopup(EventPopupCheckTiming.Home);
        var popup = UIManager.GetUI<HomeSalesPopup>()!;
        popup.OnClickBuy();
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Assert.Equal((true, false), (UIManager.IsActivated<HomeShop>(), popup.IsActive));

        // The hidden popup is given the other offer, which has one product. The price of 30 and
        // the two items below can therefore only come from the first offer being restored when the
        // shop closes.
        popup.SetData(offers[1], fromList: false);
        UIManager.GetUI<HomeShop>()!.OnClickClose();
        Assert.Equal((true, "30", 2), (popup.IsActive, Price(popup), popup.Object.FindAll<HomeSalesItem>().Count()));
        popup.OnClickClose();
        Assert.False(popup.IsActive || UIManager.IsShowEventPopup);
    }

    /// <summary>The store has the player's money, so the answer is worth every attempt, and nothing is sold in between.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_may_be_paid_for_is_reported_until_somebody_hears_it(bool isPaidInStore)
    {
        var popup = Open("coin_1000", "coin_3200");
        var rubies = AppDirector.Player!.Wallet.Rubies;
        // Null stands for no answer at all, unlike a refusal, which would end the attempts.
        Backend.Answer = _ => null;
        if (isPaidInStore) popup.OnCashBuySuccess();
        else popup.OnNormalBuyClick();
        // Each round waits until the popup about the missing answer is there, and its Ok tries
        // again.
        for (var i = 0; i < 2; i++)
        {
            Wait(5);
            Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        }
        Backend.Answer = _ => new Answer(200, Sold(1));
        Wait(5);
        // The attempts share one trid, by which they can be known as the same purchase; a new one
        // for each try would make them look like several.
        Assert.Single(Purchases.Select(call => call.Headers["trid"]).Distinct());
        Assert.All(Purchases, call => Assert.Empty(call.Body));
        Assert.Contains("Thank you", Read<BaseDialogue>());
        // What was paid in the store leaves the rubies alone, while a purchase in rubies takes the
        // 40 of the answer. Either way the second step, at 30, comes next.
        Assert.Equal((isPaidInStore ? rubies : 40, "30"), (AppDirector.Player.Wallet.Rubies, Price(popup)));
    }

    [Theory]
    [InlineData(1303, "This offer is over")]
    [InlineData(1306, "didn't go through")]
    public void A_refusal_is_told_and_nothing_is_bought(int code, string word)
    {
        var popup = Open("coin_1000");
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = code });
        popup.OnClickBuy();
        Wait(1);
        Assert.Contains(word, Read<BaseDialogue>());
        Assert.Single(Purchases);

        // Three days later the sample offer has ended. That is told without asking the server, so
        // the count of purchases stays at one.
        Pass(TimeSpan.FromDays(3));
        popup.OnClickBuy();
        Assert.Contains("This offer is over", Read<BaseDialogue>());
        Assert.Single(Purchases);
    }

    /// <summary>
    /// Only the first case asks: the offer has no icon in the town, wasn't opened from the list and
    /// hasn't been bought. Any one of these being otherwise closes it at once.
    /// </summary>
    [Theory]
    [InlineData(PBHomeIconType.HomeIconNone, false, 0, true)]
    [InlineData(PBHomeIconType.HomeIconSale, false, 0, false)]
    [InlineData(PBHomeIconType.HomeIconNone, true, 0, false)]
    [InlineData(PBHomeIconType.HomeIconNone, false, 3, false)]
    public void Who_closes_an_offer_for_good_is_asked(PBHomeIconType icon, bool fromList, int bought, bool asks)
    {
        EventManager.SetPurchasedSalesPopupEvents(Sold([.. Enumerable.Repeat(1, bought)]).UserSalesPopupEvent);
        var offer = HomeSalesPopup.Sample.Offer(1, "coin_1000");
        offer.HomeIconType = icon;
        var popup = SampleGame.Show<HomeSalesPopup>(popup => popup.SetData(offer, fromList));
        popup.OnClickCloseUICallback = () => Hear("closed");
        popup.OnClickClose();
        Assert.Equal(asks, popup.IsActive);
        if (asks) Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        // The callback is heard once, and in the asking case only after the Ok, as the popup is
        // still active before it.
        Assert.Equal((false, "closed"), (popup.IsActive, Assert.Single(Heard)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_price_in_rubies_is_paid_only_by_who_agrees(bool agrees)
    {
        var popup = SampleGame.Show<HomePurchasePopup>(popup => popup.SetData(
            SellType.ruby, 1200, () => Hear("ok"), () => Hear("cancel"), "#character_buy_check", "#ui_gacha_confirm"));
        Assert.Contains(popup.Object.FindAll<Text>(), text => text.Value == "1,200");
        Host.Step(60);
        Host.Tap(popup.Object.FindNamed(agrees ? "Ok" : "Close")!);
        // Single makes sure that one callback ran and the other didn't.
        Assert.Equal((false, agrees ? "ok" : "cancel"), (popup.IsActive, Assert.Single(Heard)));
    }
}
