/*
 * Buys from the platform's store while the connection to the game's server breaks at chosen
 * moments, and checks that each paid order is delivered once. Buy reserves an order on the server
 * and starts the purchase, Press answers the store's question, and Tell puts the result or the
 * error code into Heard. Orders still open outlast the host in the stored file "platform/orders",
 * and a later start or purchase hands them over. ServersRubies asks the server for its own count,
 * apart from the player's wallet.
 */
using System.Text;
using PB.Auth;
using PB.Common;
using PB.Home;
using PB.Item;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>The store with the game's own server, over a connection that can break.</summary>
public sealed class BillingTests : RealServerTest
{
    private const string Product = "zorpa.ruby_25", Price = "$1.99";

    public BillingTests()
    {
        Enter("Home");
        SignIn();
        StartPlatform();
    }

    private static BillingService Store => ServiceManager.getInstance().getService<BillingService>()!;

    [Fact]
    public void What_is_bought_counts_on_both_sides_alike()
    {
        Buy();
        Press(Price);
        Assert.Equal([$"{Product} thanks"], Heard);

        var (player, row) = (AppDirector.Player!, MasterData.GetShopItem("ruby_25")!);
        // The server has already booked the purchase, and here the game adds the same row by
        // itself. The player starts with 50 free rubies and gets 25 paid and 1 free, so both sides
        // should have 51 free and 25 paid, 76 in all.
        player.AddItems(row.ItemId, row.Count, row.BonusCount);
        var (rubies, paid) = (player.Wallet.Rubies, player.Wallet.PaidRubies);
        Assert.Equal((76, 25), (rubies, paid));
        Assert.Equal((rubies - paid, paid), ServersRubies());
    }

    [Fact]
    public void Without_the_players_yes_and_the_servers_nothing_is_bought()
    {
        Buy();
        Buy();
        Wait(1);
        Press("Close");
        Buy(order: "0123-1");
        Press(Price);
        Buy("zorpa.gold");
        Buy(order: "");
        Buy(order: null, url: "file:///tmp/orders");
        Wait(1);
        // In order: the second Buy while the first is still open, the first one closed, an order
        // id the server didn't give, a product that isn't sold, an empty order id, and a callback
        // address that is a file. The last Buy passes null as order and so uses the reserved id,
        // which leaves the address as the only thing wrong.
        Assert.Equal(["-62225", "-62273", "-62305", "-62224", "-62240", "-62240"], Heard);
        Assert.Equal((50, 0), ServersRubies());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_purchase_survives_a_broken_connection_and_the_end_of_the_game(bool isHeard)
    {
        Buy();
        Backend.Answer = call =>
        {
            var isOrder = call.Path.EndsWith($"{ServerAPI.BILLING_SERVICE_API}", StringComparison.Ordinal);
            // If isHeard, the server gets the order and delivers, but its answer is lost.
            // Otherwise it doesn't even get the call. The game can't tell the two apart and hears
            // -62306 both times.
            var answer = isHeard || !isOrder ? Forward(call) : null;
            return isOrder ? null : answer;
        };
        Press(Price);
        Assert.Equal(["-62306"], Heard);

        using var later = new Host(Host.Settings);
        // This first start still has the broken connection, so the order has to outlast a failed
        // delivery as well as a restart.
        StartPlatform();
        Backend.Answer = Forward;
        StartPlatform();
        SignIn();
        // One delivery and not two, even where the server had already booked the order before the
        // restart.
        Assert.Equal((51, 25), ServersRubies());
        for (var i = 0; i < 2; i++)
        {
            Store.initialize(Tell, true);
            later.Step(5);
        }
        // The first initialize reports the kept purchase with its "thanks". The second has nothing
        // left to tell, so result and parameter are empty and only the space between them remains.
        Assert.Equal(["-62306", $"{Product} thanks", " "], Heard);
        Assert.Equal((51, 25), ServersRubies());
    }

    [Fact]
    public void What_is_paid_for_is_handed_over_before_anybody_pays_for_another_one()
    {
        Buy();
        Backend.Answer = call => call.Path.EndsWith($"{ServerAPI.BILLING_SERVICE_API}", StringComparison.Ordinal) ? null : Forward(call);
        Press(Price);
        Backend.Answer = Forward;
        // This second Buy opens no new question: it delivers the first order, and nobody presses
        // the price again. The server therefore counts one pack.
        Buy();
        Wait(1);
        Assert.Equal(["-62306", $"{Product} thanks"], Heard);
        Assert.Equal((51, 25), ServersRubies());
    }

    [Fact]
    public void What_the_server_cant_hand_over_holds_up_nothing_else()
    {
        bool IsDelivery(Call call) => call.Path.EndsWith($"{ServerAPI.BILLING_SERVICE_API}", StringComparison.Ordinal);
        Buy();
        Backend.Answer = call => IsDelivery(call) ? null : Forward(call);
        Press(Price);
        // Buy reserves for the ruby pack unless told otherwise, so the order id that belongs to
        // this package is passed in.
        Buy("zorpa.package_welcome", Reserve("zorpa.package_welcome").ShopOrderId);
        Press(Price);
        // Both orders are still open now. The product's name in the body tells them apart, and
        // only the ruby pack is refused.
        Backend.Answer = call => IsDelivery(call) && Encoding.UTF8.GetString(call.Body).Contains(Product, StringComparison.Ordinal)
            ? new Answer(500)
            : Forward(call);
        Store.initialize(Tell, true);
        Wait(1);
        // The 20 rubies above the first 50 come from the package. None of the 25 paid ones are
        // there, as their order is still refused.
        Assert.Equal((70, 0), ServersRubies());
    }

    [Fact]
    public void News_about_all_progress_reach_the_player_though_the_store_hears_them_first()
    {
        foreach (var product in new[] { Product, "zorpa.package_welcome" })
        {
            Buy(product, Reserve(product).ShopOrderId);
            // Only the delivery is cut off, and only until the price is pressed, so that the next
            // reservation gets through. Two open orders are left behind.
            Backend.Answer = call => call.Path.EndsWith($"{ServerAPI.BILLING_SERVICE_API}", StringComparison.Ordinal) ? null : Forward(call);
            Press(Price);
            Backend.Answer = Forward;
        }
        using var later = new Host(Host.Settings);
        // The game's own calls get the news, while the platform's other calls still pass.
        Backend.Answer = call => call.Path.StartsWith("/api", StringComparison.Ordinal)
            ? new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 2002 })
            : Forward(call);
        SceneManager.LoadOstrelScene();
        Assert.True(later.StepUntil(() => later.Scenes.Find<ImagePopup>().Exists()), "Nobody hears of it.");
        later.Step(60);
        Backend.Answer = Forward;
        later.Tap(later.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(later.StepUntil(() => OstrelManager.IsInitialized), "It doesn't go on.");
        // An empty list means that both orders were delivered after Ok, though the store had met
        // the news before the player did.
        Assert.Equal("[]"u8, later.Storage.Read("platform/orders")!);
    }

    [Fact]
    public void Prices_come_for_ten_products_at_a_time()
    {
        string[] sold = ["ruby_10", "ruby_25", "ruby_55", "ruby_110", "ruby_230", "ruby_600", "package_welcome", "package_party"];
        var ids = new StringList();
        // Of ten ids eight are sold, and the other two are missing from the answer without an
        // error. Five give five prices, while none and eleven are both refused with -62224.
        foreach (var count in new[] { 10, 10, 5, 0, 11 })
        {
            ids.AddRange(sold.Concat(["gold", "coin_1000", "more"]).Take(count).Select(id => $"zorpa.{id}"));
            Store.getProductInfo(ids, (isSuccess, list, error) => Hear(isSuccess
                ? string.Join(' ', list!.getProductList().Select(product => product.getDisplayPrice()))
                : $"{error!.getCode()}"), true);
            // Emptied while the question is still open, so the answer may not depend on the list
            // after the call.
            ids.Clear();
        }
        Wait(1);
        const string Five = "$0.99 $1.99 $4.99 $9.99 $19.99", All = $"{Five} $49.99 $1.99 $4.99";
        // Sorted by length because refusals can come before prices. The two full lists are the
        // longest, then the five prices, then the two codes.
        Assert.Equal([All, All, Five, "-62224", "-62224"], Heard.OrderByDescending(text => text.Length));
    }

    private void Buy(string product = Product, string? order = null, string? url = null)
    {
        // Reserves for Product even when another product is bought. Null for order or url means
        // the value from this reservation, while an empty string is passed on as it is.
        var reservation = Reserve(Product);
        Store.doPurchase(product, "ZORPA_GG", url ?? reservation.CallbackServer, Tell, "thanks", order ?? reservation.ShopOrderId, "", true);
    }

    private static PBPurchaseReserveResponse Reserve(string product)
    {
        Ask<PBSuccessResponse>(ServerAPI.AUTHORIZE, new PBAuthRequest { OstrelToken = OstrelManager.AccessToken });
        return Ask<PBPurchaseReserveResponse>(ServerAPI.BILLING_RESERVE, new PBPurchaseReserveRequest { BillingId = product });
    }

    private void Tell(bool isSuccess, string? result, string? returnParam, Error? error) =>
        Hear(isSuccess ? $"{result} {returnParam}" : $"{error!.getCode()}");

    /// <summary>In the question of the store.</summary>
    private void Press(string button)
    {
        Text? price = null;
        Assert.True(Host.StepUntil(() => (price = Host.Scenes.FindAll<Text>().Find(text => text.Value == Price)).Exists()));
        Host.Step(30);
        // The price is itself the button that pays. Any other button is looked for below the same
        // Canvas, so that one of the same name on another screen isn't hit.
        Host.Tap(button == Price ? price!.Object : price!.Object.FindAbove<Canvas>()!.Object.FindNamed(button)!);
        Wait(1);
    }

    private static (long Free, long Paid) ServersRubies()
    {
        var home = Ask<PBHomeResponse>(ServerAPI.HOME_INFO);
        return (home.FreeRuby, home.PaidRuby);
    }

    /// <summary>
    /// Turns a callback into a return value by stepping the current host until the reply is there.
    /// A request that brings none fails in the assert.
    /// </summary>
    private static T Ask<T>(CipherString path, Message? request = null) where T : Message, new()
    {
        T? reply = null;
        Server.Request<T>(path, request, answer => reply = answer);
        Assert.True(Host.Current.StepUntil(() => reply is not null));
        return reply!;
    }
}
