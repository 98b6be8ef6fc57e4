/*
 * Buys rubies, coins and a package in the shop while single requests lose their answer, and checks
 * that the player ends up with exactly what was paid for. The constructor signs in, enters the
 * home scene and waits for the events, so each test starts with a usable shop. Cut swaps
 * Backend.Answer for one that swallows matching calls, and setting it back to Forward mends the
 * connection. CompareWithServer then holds the wallet against the server's own figures.
 */
using PB.Home;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>The shop as the game's own server fills it, over a connection that can break.</summary>
public sealed class ShopTests : RealServerTest
{
    /// <summary>
    /// The addresses for reserve and callback contain this one as well, so cutting it would cut
    /// them too.
    /// </summary>
    private const string Buying = "api/shop/purchase";

    public ShopTests()
    {
        SignIn();
        Enter(Scene.HOME_SCENE);
        Localizator.PreInit();
        UIManager.GenerateManager();
        var isReady = false;
        // The check answers through a callback, so the test may only go on once that has arrived.
        EventManager.Check(() => isReady = true);
        Assert.True(Host.StepUntil(() => isReady));
    }

    private static Wallet Wallet => AppDirector.Player!.Wallet;

    private string? Message => Host.Scenes.Find<ImagePopup>() is { Object.IsActive: true } popup ? popup.Object.FindNamed("Description")!.Need<Text>().Value : null;

    /// <param name="cut">Part of the address of what gets no answer.</param>
    /// <param name="isHeard">Whether the server hears it all the same.</param>
    [Theory]
    [InlineData("nothing", false, true)]
    [InlineData("api/shop/purchase/reserve", true, false)]
    [InlineData("api/shop/purchase/callback", false, true)]
    public void Whatever_is_cut_the_player_has_what_was_paid_for(string cut, bool isHeard, bool isBought)
    {
        Open(shop => shop.SetRubyUI());
        Cut(cut, isHeard);
        Tap("26");
        // Either the payment sheet appears or, when the reservation got no answer, a message does.
        Host.StepUntil(() => Message is not null || Host.Scenes.Find<Sheet>().Exists());
        Wait(0.5f);
        if (Host.Scenes.Find<Sheet>().Exists()) Tap("$1.99", Host.Scenes.Find<Sheet>()!.Object);
        Wait(2);
        // The connection is mended before the message is confirmed, so a purchase whose callback
        // was lost can still be completed.
        Backend.Answer = Forward;
        if (Message is not null) Agree<ImagePopup>();
        Wait(2);

        Assert.False(LoadingManager.IsLoadingActive);
        Assert.False(AppDirector.IsBillingBusy);
        // The purchase adds 26 rubies to the 50 at the start, 25 of them paid and one free. With
        // the reservation cut no sheet appears, nothing is paid and the wallet stays at 50 and 0.
        Assert.Equal(isBought ? (76, 25) : (50, 0), (Wallet.Rubies, Wallet.PaidRubies));
        CompareWithServer();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Coins_are_paid_for_once_though_the_answer_is_lost(bool isHeard)
    {
        Open(shop => shop.SetCoinUI());
        var (rubies, coins) = (Wallet.Rubies, Wallet.Coins);
        Tap("1000");
        // The tap only brought up the question; the request goes out on Agree, so the cut must be
        // in place before that.
        Cut(Buying, isHeard);
        Agree<BaseDialogue>();
        Assert.True(Host.StepUntil(() => Message is not null));
        Backend.Answer = Forward;
        // Not again, and then after all.
        Dialogue.Close<ImagePopup>();
        // No Agree follows this tap. Whether or not the server heard the first request, 10 rubies
        // are taken and 1000 coins given just once.
        Tap("1000");
        Wait(2);
        Assert.Equal((rubies - 10, coins + 1000), (Wallet.Rubies, Wallet.Coins));
        CompareWithServer();
    }

    [Fact]
    public void A_package_that_is_sold_once_leaves_the_shelf()
    {
        Open(shop => shop.SetRubyUI());
        Tap("Welcome Basket");
        Wait(0.5f);
        var popup = UIManager.GetUI<HomeShopPackagePopup>()!;
        Assert.Equal(["X20", "X2000", "X2", "X2"], popup.Object.FindAll<HomeShopPackageListItem>().Select(item => item.Object.Find<Text>()!.Value));
        Tap("$1.99", popup.Object);
        Wait(0.5f);
        // Put out first, so that finding it lit afterwards proves the purchase did it.
        LetterMark.IsLit = false;
        Tap("$1.99", Host.Scenes.Find<Sheet>()!.Object);
        Wait(1);
        // The 50 rubies at the start and the package's 20 make 70; its 2000 coins bring the total
        // to 3000.
        Assert.Equal((70, 3000, true, false), (Wallet.Rubies, Wallet.Coins, LetterMark.IsLit, popup.IsActive));
        Agree<ImagePopup>();
        Wait(0.5f);
        // Find yields one item, which is now the next basket instead of the one just bought.
        Assert.Equal("Party Basket", UIManager.GetUI<HomeShop>()!.Object.Find<HomeShopItem>()!.Object.Find<Text>()!.Value);
        CompareWithServer();
    }

    private static void Open(Action<HomeShop> goThere)
    {
        UIManager.PushState();
        HomeShop.Open(goThere);
        Host.Current.Step(30);
    }

    private void Cut(string address, bool isHeard) => Backend.Answer = call =>
    {
        if (!call.Path.Contains(address)) return Forward(call);
        // The server acts on the call but its reply is dropped, so the game can't tell this from a
        // request that never arrived.
        if (isHeard) Forward(call);
        return null;
    };

    private void Tap(string words, SceneObject? where = null)
    {
        var texts = where?.FindAll<Text>() ?? UIManager.GetUI<HomeShop>()!.Object.FindAll<Text>();
        // Only the whole text matches, and a missing one stops the test with its name rather than
        // a null reference.
        Host.Tap(texts.Find(text => text.Value == words)?.Object ?? throw new InvalidOperationException($"There is no {words}."));
    }

    private void Agree<T>() where T : BaseDialogue
    {
        Host.Step(30);
        Host.Tap(Host.Scenes.Find<T>()!.Object.FindNamed("Ok")!);
    }

    private void CompareWithServer()
    {
        // Copied before the request, so the reply can't change the figures it is compared with.
        // Rubies and Coins are totals of free and paid, PaidRubies only the paid share.
        var (rubies, paid, coins) = (Wallet.Rubies, Wallet.PaidRubies, Wallet.Coins);
        PBHomeResponse? home = null;
        Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply => home = reply);
        Assert.True(Host.StepUntil(() => home is not null));
        Assert.Equal((rubies, paid, coins), (home!.FreeRuby + home.PaidRuby, home.PaidRuby, home.FreeCoin + home.PaidCoin));
    }
}
