/*
 * Checks how items reach the player and leave again: given, bought in the shop, taken into a
 * stage, offered for a continue and used up. Rules of the account alone are tried on a Player over
 * _account; what the game sends and hears goes through a TestServer. Nearly all the numbers build
 * on what a new account holds: 1000 coins, 50 rubies and 5 churros. Refused requests must leave
 * all of that as it was.
 */
using System.Net;
using PB.Common;
using PB.Enum;
using PB.Home;
using PB.Item;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class ItemTests
{
    /// <summary>
    /// A refusal the game can act on comes with this status and a code, not as a bad request.
    /// </summary>
    private static readonly (HttpStatusCode, ErrorCode) OutOfDate = (HttpStatusCode.PartialContent, ErrorCode.OutOfDate);

    private readonly MovableTime _time = new();
    private readonly Account _account = NewAccount.Create();

    private Player Player => new("1", _account, new Tables(TestServer.ReadContent), _time.GetUtcNow());

    /// <summary>
    /// Seven are given on top of what a new account has, so coins come to 1000 + 7 and churros to 5
    /// + 7. A photo or a bench is owned once, however many are given. The boxes are judged by the
    /// hammers that come out of them.
    /// </summary>
    [Theory]
    [InlineData("coin", 1007)]
    [InlineData("ruby", 57)]
    [InlineData("star", 7)]
    [InlineData("churros", 12)]
    [InlineData("hammer", 7)]
    [InlineData("ozzi_basic", 7)]
    [InlineData("photo_1", 1)]
    [InlineData("bench", 1)]
    [InlineData("box", 2)]
    [InlineData("box_in_itself", 3)]
    public void Everything_that_is_given_goes_where_it_belongs(string item, long expected)
    {
        Player.Give(item, 7);

        var home = _account.Home;
        Assert.Equal(expected, item switch
        {
            "coin" => home.FreeCoin,
            "ruby" => home.FreeRuby,
            "star" => home.Star,
            "churros" => home.Churros,
            "ozzi_basic" => home.UserCharacters.Single(character => character.CharId == item).Amount,
            "photo_1" => home.UserPhotos.Count,
            "bench" => home.UserDecos.Count,
            _ => home.UserItems.Single(held => held.ItemId == "hammer").Amount,
        });
    }

    [Fact]
    public void The_games_own_items_can_be_given_and_its_continues_bought()
    {
        // The content the server is set up with, and not that of the tests, so a gap in the real
        // tables shows here.
        var tables = new Tables(new ServerSettings().Content);
        var player = new Player("1", _account, tables, _time.GetUtcNow());

        // Hearts come with missions alone.
        foreach (var item in tables.Items.Where(row => row.item_type != "HEART")) player.Give(item.item_id!, 1);
        // A continue can only be paid for if the shop sells its item for rubies.
        Assert.All(tables.Continues, offer =>
            Assert.Contains(tables.Shop, product => product.item_id == offer.item_id && product.Goods() == PBSellType.SellRuby));
    }

    /// <summary>
    /// The price is 9 rubies. With 3 bought ones, those go first and 6 of the 50 free ones follow,
    /// which leaves 44. With 15 bought ones, 6 remain and the free ones are not touched.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 44)]
    [InlineData(15, 6, 50)]
    public void Bought_money_is_spent_first(int paid, int paidLeft, int freeLeft)
    {
        _account.Home.PaidRuby = paid;
        Player.Buy("con_1");
        Assert.Equal((paidLeft, freeLeft), (_account.Home.PaidRuby, _account.Home.FreeRuby));
    }

    [Fact]
    public async Task The_shop_takes_its_price_and_tells_what_the_player_has_now()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await Buy("hammer_1");
        var second = await Buy("hammer_1");
        // Two hammers at 400 coins each leave 200 of the 1000, too little for the third.
        Assert.Equal((200, ("hammer", 2)), (second.FreeCoin, second.UserItemList.Select(item => (item.ItemId, item.Amount)).Single()));
        Assert.Equal(OutOfDate, await game.Try("api/shop/purchase", new PBPurchaseRequest { ShopProductList = { "hammer_1" } }));

        var coins = await Buy("coins");
        // 9 rubies bring 1000 coins: 50 - 9 = 41 and 200 + 1000 = 1200.
        Assert.Equal((1200, 41), (coins.FreeCoin, coins.FreeRuby));

        Task<PBPurchaseResponse> Buy(string product) =>
            game.Ask<PBPurchaseResponse>("api/shop/purchase", new PBPurchaseRequest { ShopProductList = { product } });
    }

    [Theory]
    [InlineData("hammer_9", ErrorCode.OutOfDate)]
    [InlineData("ruby_10", ErrorCode.OutOfDate)]
    [InlineData("churros_1", ErrorCode.NotNeeded)]
    [InlineData("coins", ErrorCode.PurseFull)]
    public void What_cannot_be_had_or_used_is_not_sold(string product, object code)
    {
        // While this time item runs, churros are of no use, so buying one is refused as not
        // needed.
        Player.Give("churros_time", 60);
        // Makes 999,999,500 coins with the 1000 at the start, so the product with another 1000 no
        // longer fits.
        Player.Give("coin", 999_998_500);
        // Copied after the preparations, so that the comparison shows what the refused purchase
        // alone did.
        var before = _account.Clone();
        Assert.Equal(code, Assert.Throws<Refusal>(() => Player.Buy(product)).Code);
        Assert.Equal(before, _account);
    }

    [Fact]
    public void Time_items_are_extended_while_they_run_and_begin_anew_afterwards()
    {
        Player.Give("plus3_time", 30);
        _time.PassMinutes(20);
        // Ten minutes are still left, so the item now runs until minute 60. It works at minute 59
        // and is over at 61.
        Player.Give("plus3_time", 30);
        _time.PassMinutes(39);
        Player.TakeAlong("plus3_time");
        _time.PassMinutes(2);
        Assert.Equal(ErrorCode.TimeItemOver, Assert.Throws<Refusal>(() => Player.TakeAlong("plus3_time")).Code);
        // Begins at minute 61 and not at the old end; counted from minute 60, this one minute
        // would be over already.
        Player.Give("plus3_time", 1);
        Player.TakeAlong("plus3_time");
    }

    [Fact]
    public async Task Items_for_a_stage_are_taken_or_bought_at_its_start()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        // The player has no such item, and one that is merely claimed is not handed out.
        var without = new PBGameStartRequest { StageNo = 3, OutGameItem = { "plus3" } };
        Assert.Equal(OutOfDate, await game.Try("api/game/gamestart/", without));
        // Four times 300 is 1200, more than the 1000 coins there are. The start is refused as a
        // whole, not after the third.
        var unpaid = new PBGameStartRequest { StageNo = 3, OutGameProduct = { "plus3_1", "plus3_1", "plus3_1", "plus3_1" } };
        Assert.Equal(OutOfDate, await game.Try("api/game/gamestart/", unpaid));

        var bought = new PBGameStartRequest { StageNo = 3, OutGameProduct = { "plus3_1" } };
        var start = await game.Ask<PBGameStartResponse>("api/game/gamestart/", bought);

        // What was refused cost nothing.
        Assert.Equal((700, 4), (start.FreeCoin, start.UserChurros.Churros));
        // What is bought at the start goes into the stage at once, so the item is listed with
        // nothing left.
        Assert.Equal(("plus3", 0), (start.UserItems.Single().ItemId, start.UserItems.Single().Amount));
    }

    [Fact]
    public async Task Each_slot_of_a_stage_tells_its_price()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        var before = await game.Ask<PBOutgameProductResponse>("api/shop/outgame/info?stageType=MAIN");
        Assert.Equal(
            [("plus3", "plus3_1", 300, 1), ("bench", "", 0, 2)],
            before.OutgameProductInfo.Select(offer => (offer.ItemId, offer.BillingId, offer.Price, offer.Order)));

        await game.Start(3);
        var during = await game.Ask<PBIngameProductInfo>("api/shop/ingame/info?slot=2");
        Assert.Equal(("hammer", "hammer_1", PBSellType.SellCoin, 400), (during.ItemId, during.BillingId, during.SellType, during.Price));
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.NoSuchProduct), await game.Try("api/shop/ingame/info?slot=1"));
    }

    [Fact]
    public async Task Each_continue_has_its_own_offer_and_brings_its_items()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await game.Start(3);

        var offer = await game.Ask<PBIngameProductInfo>("api/shop/continue/info?failCount=1");
        Assert.Equal(("con_1", PBSellType.SellRuby, 9), (offer.BillingId, offer.SellType, offer.Price));
        // The product has to be the one offered for this fail, so con_2 is too early here. Once
        // con_1 is paid for, the same fail cannot be continued again either.
        Assert.Equal(OutOfDate, await game.Try("api/game/continue/", Request(1, "con_2")));
        Assert.Equal(41, (await game.Ask<PBPurchaseResponse>("api/game/continue/", Request(1, "con_1"))).FreeRuby);
        Assert.Equal(OutOfDate, await game.Try("api/game/continue/", Request(1, "con_1")));
        var second = await game.Ask<PBPurchaseResponse>("api/game/continue/", Request(2, "con_2"));
        // The second continue costs 19: 41 - 19 = 22.
        Assert.Equal((22, 4, 1000), (second.FreeRuby, second.Churros, second.FreeCoin));
        Assert.Equal([("item_con_bubble5", 1), ("hammer", 2)], second.UserItemList.Select(unit => (unit.ItemId, unit.Amount)));
        var third = await game.Try("api/shop/continue/info?failCount=3");
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.NoSuchProduct), third);

        await game.End(3, PBGameEndRequest.GivenUp);
        // Only 2 hammers are there. Using 9 must stop at 0, and using -9 must not give any back;
        // simply added up, the two would leave 2.
        var used = new PBStageUsedItem
        {
            UsedItems = { new PBUsedItem { ItemId = "hammer", Amount = 9 }, new PBUsedItem { ItemId = "hammer", Amount = -9 } },
        };
        await game.Ask<PBSuccessResponse>("api/game/useitem", new PBGameItemUseRequest { StageUsedItems = { used } });
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal(0, home.UserItems.Single(item => item.ItemId == "hammer").Amount);
    }

    private static PBGameContinueRequest Request(int number, string product) =>
        new() { StageNo = 3, FailCount = number, BillingId = product };
}
