/*
 * Buys from the shop, the special shop and the offers of a running TestServer, and checks what may
 * be bought again, by whom and when. xUnit makes a new instance for each test, so each one has its
 * own server, accounts and clock. A test logs in, finds its goods through Content or FindSale,
 * buys by billing id, shop event number or offer path, and reads the reply or the refusal. Orders
 * for the store need Authorize first, and days go by when a test calls PassMinutes.
 */
using System.Net;
using PB.Auth;
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Home;
using PB.Item;
using PB.Platform;

namespace Zorpa.Backend.Tests;

public sealed class MarketTests : IAsyncDisposable
{
    private const string Shop = "api/shop/purchase", Special = "api/shopEvent/purchase";

    private readonly TestServer _server = new(isForDevelopers: true);

    [Fact]
    public async Task What_is_sold_once_leaves_the_shelf_of_whoever_has_it()
    {
        // The neighbour logs in as a second player, whose unchanged content at the end proves that
        // a purchase empties the shelf of the buyer alone.
        var (game, neighbour) = (await _server.LogIn(), await _server.Connect());
        await neighbour.Ask<PBLoginResponse>("test/login?uid=7");
        var before = await Content(game);
        var product = before.ShopEvent.Products(PBShopEventType.ShopEventCoin).Single(product => product.PurchaseType == PBPurchaseType.Once);
        var request = new PBEventPurchaseRequest { ShopEventNo = { product.ShopEventNo }, ShopEventType = product.ShopEventType };

        var reply = await game.Ask<PBPurchaseResponse>(Special, request);
        Assert.Equal((45, 1500), (reply.FreeRuby, reply.FreeCoin));
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.SoldOut), await game.Try(Special, request));
        // The same product asked for by its billing id on the plain shop path must be sold out
        // too, or the limit could be met twice.
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.SoldOut), await game.Try(Shop, Products(product.BillingId)));

        var news = await Content(game, before);
        // Take changes the content it is called on, so it works on a clone: before is still needed
        // whole for the two comparisons below.
        Assert.Equal([PBContentType.ShopEventContent], before.Clone().Take(news));
        Assert.Equal(before.ShopEvent.Event.Where(other => !other.Equals(product)), news.ShopEvent.Event);
        Assert.Equal(before, await Content(neighbour));
    }

    [Fact]
    public async Task An_offer_in_steps_is_bought_in_its_order()
    {
        var game = await _server.LogIn();
        await Authorize(game);
        var sale = await FindSale(game, PBEventConditionType.Accumulation);
        Assert.Equal([1, 2, 3], sale.SalesPopupEventItem.Select(item => item.Seq));
        Assert.All(sale.SalesPopupEventItem, item => Assert.NotEqual("", sale.ProductImageUrl(item.Seq, "ja")));

        var reservation = new PBPurchaseReserveRequest { BillingId = "store.feast" };
        // Step 2 is the one sold as store.feast. It cannot be reserved while step 1 is still to be
        // bought, and reserving works once Buy has answered [1].
        Assert.Equal(ErrorCode.SoldOut, (await game.Try("api/shop/purchase/reserve", reservation)).Code);
        Assert.Equal([1], await Buy(game, sale, 1));
        Assert.Equal(ErrorCode.SoldOut, (await game.Try(PathOf(sale, 1))).Code);

        var order = (await game.Ask<PBPurchaseReserveResponse>("api/shop/purchase/reserve", reservation)).ShopOrderId;
        // A reservation is no payment: step 2 stays a bad request until the callback below reports
        // the order as paid.
        Assert.Equal(HttpStatusCode.BadRequest, (await game.Try(PathOf(sale, 2))).Status);
        await game.Ask<PBSuccessResponse>(Orders.Callback, new PBPaidOrder { ShopOrderId = order, ProductId = "store.feast" }, trid: "");
        _server.Time.PassMinutes(8 * 24 * 60);
        // Eight days after the payment the step can still be fetched, and fetching it twice lists
        // it once: [1, 2] both times.
        for (var i = 0; i < 2; i++) Assert.Equal([1, 2], await Buy(game, sale, 2));
        Assert.Equal(2, (await game.Ask<PBHomeResponse>("api/home/info")).UserItems.Single().Amount);
    }

    [Fact]
    public async Task An_offer_has_its_limit_and_its_end_and_then_the_next_one_begins()
    {
        var game = await _server.LogIn();
        var sale = await FindSale(game, PBEventConditionType.Individual);
        Assert.InRange(_server.Time.GetUtcNow(), sale.EventMaster.StartDate.ToDateTimeOffset(), sale.EventMaster.EndDate.ToDateTimeOffset());
        await game.Ask<PBPurchaseResponse>(Shop, Products("sale_picnic"));
        // The purchase by billing id above was the first of this offer, so counting starts at 2.
        // With a limit of 3 the loop buys twice and expects 2, then 3.
        for (var bought = 2; bought <= sale.PurchaseLimit; bought++) Assert.Equal(bought, (await Buy(game, sale, 1)).Count);
        Assert.Equal(ErrorCode.SoldOut, (await game.Try(PathOf(sale, 1))).Code);
        Assert.Equal(ErrorCode.SoldOut, (await game.Try(Shop, Products("sale_picnic"))).Code);

        // This puts the clock exactly on EndDate, where the offer is already over and the next one
        // has begun.
        _server.Time.PassMinutes((sale.EventMaster.EndDate.ToDateTimeOffset() - _server.Time.GetUtcNow()).TotalMinutes);
        Assert.Equal(ErrorCode.EventOver, (await game.Try(PathOf(sale, 1))).Code);
        var next = await FindSale(game, PBEventConditionType.Individual);
        Assert.Equal(sale.EventMaster.EndDate, next.EventMaster.StartDate);
        // The list runs across offers, so the first purchase of the next one comes on top of the
        // full limit of the last.
        Assert.Equal(sale.PurchaseLimit + 1, (await Buy(game, next, 1)).Count);
    }

    [Fact]
    public async Task Only_the_store_sells_for_money_and_only_to_whoever_has_shown_a_good_token()
    {
        var game = await _server.LogIn();
        var reservation = new PBPurchaseReserveRequest { BillingId = "store.ruby" };
        Assert.Equal(HttpStatusCode.Unauthorized, (await game.Try("api/shop/purchase/reserve", reservation)).Status);
        await Authorize(game);
        await game.Ask<PBPurchaseReserveResponse>("api/shop/purchase/reserve", reservation);
        // What costs money is refused on the plain shop path even for an authorized player.
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.OutOfDate), await game.Try(Shop, Products("ruby_10")));

        // A sign-in over another connection ends what Authorize had granted here, so the
        // reservation that passed above is unauthorized again.
        await (await _server.Connect()).SignIn();
        Assert.Equal(HttpStatusCode.Unauthorized, (await game.Try("api/shop/purchase/reserve", reservation)).Status);
    }

    [Fact]
    public async Task Whoever_tries_again_later_pays_once_all_the_same()
    {
        var game = await _server.LogIn();
        await game.Ask<PBPurchaseResponse>(Shop, Products("hammer_1"), trid: "unheard");
        await game.Ask<PBPurchaseResponse>(Shop, Products("sale_picnic"));
        // Another purchase lies between the two equal trids, so a server that remembered just its
        // latest answer would charge for the hammer twice and miss the 600.
        await game.Ask<PBPurchaseResponse>(Shop, Products("hammer_1"), trid: "unheard");
        Assert.Equal((600, 45), await game.Ask<PBHomeResponse>("api/home/info") is var home ? (home.FreeCoin, home.FreeRuby) : default);
    }

    public ValueTask DisposeAsync() => _server.DisposeAsync();

    private static PBPurchaseRequest Products(string billingId) => new() { ShopProductList = { billingId } };

    private static Task<PBContentResponse> Content(TestGame game, PBContentResponse? held = null) =>
        game.Ask<PBContentResponse>("api/content/check", PBContentRequest.For(held));

    /// <summary>
    /// Single throws unless exactly one offer of the type is on sale, so each call also checks that
    /// two never overlap.
    /// </summary>
    private static async Task<PBPopupEventMaster> FindSale(TestGame game, PBEventConditionType type) =>
        (await Content(game)).PopupEvent.Event.Single(sale => sale.SalesType == type);

    private static string PathOf(PBPopupEventMaster sale, int seq) => $"api/event/salespopup/purchase/{sale.EventMaster.EventNo}/{seq}";

    /// <summary>Tells everything that was bought from offers until then.</summary>
    private static async Task<List<int>> Buy(TestGame game, PBPopupEventMaster sale, int seq) =>
        [.. (await game.Ask<PBESalesPopupEventPurchaseResponse>(PathOf(sale, seq))).UserSalesPopupEvent.Select(purchase => purchase.Seq)];

    private static Task Authorize(TestGame game) => game.Ask<PBSuccessResponse>("api/authorize", new PBAuthRequest { OstrelToken = game.Token });
}
