/*
 * Plays both sides of a purchase: a player reserves an order, and the store reports it as paid
 * through Orders.Callback. Reserve authorizes the player's token and returns the id of the order,
 * and Paid puts that id into the store's message. The balances expected afterwards rest on the
 * shop rows in TestServer and on the 50 rubies and 1000 coins of a new player.
 */
using System.Net;
using PB.Auth;
using PB.Common;
using PB.Home;
using PB.Item;
using PB.Platform;

namespace Zorpa.Backend.Tests;

public sealed class StoreTests
{
    /// <summary>
    /// These are product_aos names from the shop table, not billing ids.
    /// </summary>
    private const string Ruby = "store.ruby", Basket = "store.basket";

    [Fact]
    public async Task What_is_paid_for_is_handed_over_once_to_whoever_reserved_it()
    {
        await using var server = new TestServer();
        var (game, store) = (await server.LogIn(), await server.Connect());
        var (paid, unpaid) = (await Reserve(game, Ruby), await Reserve(game, Ruby));
        Assert.NotEqual(paid, unpaid);

        // The same order is reported twice. One delivery gives 10 paid rubies and adds 2 free ones
        // to the 50; a second would make it 20 and 54.
        for (var i = 0; i < 2; i++) Assert.True((await store.Ask<PBSuccessResponse>(Orders.Callback, Paid(paid, Ruby), trid: "")).Success);

        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal((10, 52), (home.PaidRuby, home.FreeRuby));
    }

    [Fact]
    public async Task Of_a_package_only_money_comes_at_once()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await game.Ask<PBSuccessResponse>(Orders.Callback, Paid(await Reserve(game, Basket), Basket), trid: "");

        var home = await game.Ask<PBHomeResponse>("api/home/info");
        // The 20 rubies and 200 coins of the basket are there at once, making 70 and 1200, while
        // its 2 hammers are not yet among the items.
        Assert.Equal((70, 1200, 2, 0), (home.FreeRuby, home.FreeCoin, home.UserLetterBoxCount, home.UserItems.Count));
    }

    [Fact]
    public async Task Whatever_is_no_order_of_a_player_is_refused()
    {
        await using var server = new TestServer(isForDevelopers: true);
        var (game, neighbour) = (await server.LogIn(), await server.Connect());
        await neighbour.Ask<PBLoginResponse>("test/login?uid=7");
        var order = await Reserve(game, Ruby);

        // The fourth id is the real order with its last character turned into 7, the neighbour's
        // uid, which is why the neighbour's rubies are checked too. The last two name the real
        // order with a product it was not reserved for.
        foreach (var (id, product) in new[] { ("", Ruby), ("1", Ruby), ("-1", Ruby), ($"{order[..^1]}7", Ruby), (order, Basket), (order, "") })
            Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.OrderUnknown), await game.Try(Orders.Callback, Paid(id, product)));
        // The name ruby_10 is a billing id where the store's name is needed, and hammer_1 is sold
        // for coins.
        foreach (var product in new[] { "", "ruby_10", "hammer_1" })
            Assert.Equal(
                (HttpStatusCode.BadRequest, ErrorCode.NoSuchProduct),
                await game.Try("api/shop/purchase/reserve", new PBPurchaseReserveRequest { BillingId = product }));

        foreach (var player in new[] { game, neighbour })
            Assert.Equal(0, (await player.Ask<PBHomeResponse>("api/home/info")).PaidRuby);
    }

    [Fact]
    public async Task What_the_store_tells_between_two_attempts_makes_nobody_pay_twice()
    {
        await using var server = new TestServer();
        var (game, store) = (await server.LogIn(), await server.Connect());
        var order = await Reserve(game, Ruby);
        var hammer = new PBPurchaseRequest { ShopProductList = { "hammer_1" } };

        // Both purchases carry the same trid, so the second counts as a repeat: 1000 coins less
        // 400 leave 600, and paying twice would leave 200. The store's message in between must not
        // make the server forget the first.
        await game.Ask<PBPurchaseResponse>("api/shop/purchase", hammer, trid: "once");
        await store.Ask<PBSuccessResponse>(Orders.Callback, Paid(order, Ruby), trid: "");
        await game.Ask<PBPurchaseResponse>("api/shop/purchase", hammer, trid: "once");

        Assert.Equal(600, (await game.Ask<PBHomeResponse>("api/home/info")).FreeCoin);
    }

    [Theory]
    [InlineData("KR", "KRW", "3000", "₩3,000")]
    [InlineData("US", "USD", "1.99", "$1.99")]
    public async Task Each_country_has_its_prices(string country, string currency, string price, string shown)
    {
        await using var server = new TestServer();
        // No shop row has store.gold, so it drops out and one product is left. The other has tier
        // 2, whose market row gives 1.99 and 3000, and its 10 rubies plus 2 as a bonus make × 12.
        var request = new PBStoreRequest { ProductIds = { Ruby, "store.gold" }, Country = country };
        var product = Assert.Single((await (await server.Connect()).Ask<PBStoreResponse>("platform/products", request)).Products);
        Assert.Equal((Ruby, currency, price, shown, "× 12"),
            (product.ProductId, product.Currency, product.Price, product.DisplayPrice, product.Words));
    }

    /// <summary>
    /// The game must have signed in, because its Token goes into the authorization that comes
    /// before the reservation.
    /// </summary>
    private static async Task<string> Reserve(TestGame game, string product)
    {
        await game.Ask<PBSuccessResponse>("api/authorize", new PBAuthRequest { OstrelToken = game.Token });
        return (await game.Ask<PBPurchaseReserveResponse>("api/shop/purchase/reserve", new PBPurchaseReserveRequest { BillingId = product })).ShopOrderId;
    }

    private static PBPaidOrder Paid(string order, string product) => new() { ShopOrderId = order, ProductId = product };
}
