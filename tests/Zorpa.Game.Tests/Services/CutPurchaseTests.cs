/*
 * Buys products through the game's own screens while the connection goes at one request of the
 * purchase, then checks that player and server agree on the goods. The cases come from the product
 * table: each step is tried with the request or just its answer lost, and with the program going
 * on or starting again. A case sets the cutting answer, buys, restores the connection, lets the
 * game finish, and buys again if the goods are still missing. The answer and GoOn share _isCut:
 * the one raises it, the other then leaves the message on screen unanswered.
 */
using PB.Enum;
using PB.Home;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>Whatever the connection does to a purchase, the player pays once and has the goods once, and both sides know it.</summary>
public sealed class CutPurchaseTests : RealServerTest
{
    private const string Shop = "api/shop/purchase", Delivery = $"{Shop}/callback", Sale = "api/event/salespopup/purchase";

    /// <summary>
    /// How products look on their shelf, where buying them can fail, and what is there afterwards. Players begin with 50 rubies,
    /// 1000 coins and a letter.
    /// </summary>
    private static readonly Dictionary<string, (string Words, string[] Steps, Goods After)> Products = new()
    {
        ["coin_1000"] = ("1000", [Shop], new(40, 0, 2000, 1)),
        ["coin_welcome"] = ("3000", ["api/shopEvent/purchase"], new(40, 0, 4000, 1)),
        ["ruby_25"] = ("26", ["api/authorize", $"{Shop}/reserve", "platform/products", Delivery], new(51, 25, 1000, 1)),
        ["package_welcome"] = ("Welcome Basket", [Delivery], new(70, 0, 3000, 3)),
        ["package_feast_1"] = ("", [Sale], new(40, 0, 2500, 3)),
        ["package_feast_2"] = ("", [Delivery, Sale], new(55, 0, 4500, 4)),
    };

    private bool _isCut;
    private int _payments;

    /// <summary>
    /// xUnit makes a new object for each case, so each begins signed in, uncut and with no payment
    /// counted.
    /// </summary>
    public CutPurchaseTests() => Start();

    public static TheoryData<string, string, bool, bool> Cuts =>
    [
        .. from product in Products
           from step in product.Value.Steps
           from isHeard in new[] { false, true }
           from ends in new[] { false, true }
           select (product.Key, step, isHeard, ends),
    ];

    /// <param name="step">With this request the connection goes.</param>
    /// <param name="isHeard">Only the answer is lost.</param>
    /// <param name="ends">The program does, too, and starts again.</param>
    [Theory]
    [MemberData(nameof(Cuts))]
    public void The_player_pays_once_and_has_the_goods_once(string product, string step, bool isHeard, bool ends)
    {
        // Bought with the connection whole, since the row of the second package counts the goods
        // of both: coins go from 1000 to 2500 and then to 4500.
        if (product == "package_feast_2") Buy("package_feast_1");
        Backend.Answer = call =>
        {
            var path = call.Path.Split('?')[0].Trim('/');
            // The cut falls on the first match and not again. Sale also matches as a beginning, so
            // a path that goes on after it is the same step.
            var isNow = !_isCut && (path == step || step == Sale && path.StartsWith(Sale, StringComparison.Ordinal));
            // A heard request reaches the server before its answer is dropped; an unheard one is
            // not forwarded. _isCut is raised after this choice, or the cutting request could not
            // get through even when it is to be heard.
            var answer = !_isCut && (!isNow || isHeard) ? Forward(call) : null;
            _isCut |= isNow;
            return _isCut ? null : answer;
        };
        Buy(product);
        Assert.True(_isCut, $"Nobody asks for {step}.");

        (Backend.Answer, _isCut) = (Forward, false);
        using var later = ends ? new Host(Host.Settings) : null;
        if (ends) Start();
        else GoOn();
        var after = Products[product].After;
        // Held gives no letters, so they are left out of the comparison. Without this check, goods
        // that had already arrived would be bought a second time.
        if (Held() != after with { Letters = 0 }) Buy(product);

        Assert.Equal(after with { Letters = 0 }, Held());
        Assert.Equal(after, AtServer());
        // The count runs over both tries, so a cash product paid for before the cut must not be
        // paid for again by the second Buy.
        Assert.Equal(MasterData.GetShopItem(product)!.SellType == SellType.cash ? 1 : 0, _payments);
        Assert.DoesNotContain(EventManager.EventInfo!.ShopEvent.Event, other => other.BillingId == product && other.PurchaseType == PBPurchaseType.Once);
    }

    /// <summary>As the title does, up to the town.</summary>
    private void Start()
    {
        Enter(Scene.HOME_SCENE);
        StartPlatform();
        Await(done => BillingUtil.BillingInitialize(_ => done()));
        SignIn();
        Localizator.PreInit();
        UIManager.GenerateManager();
        Await(done => EventManager.Check(done));
    }

    private static void Await(Action<Action> begin)
    {
        var isDone = false;
        begin(() => isDone = true);
        Assert.True(Host.Current.StepUntil(() => isDone));
    }

    private static Goods Held() => AppDirector.Player!.Wallet is var wallet ? new(wallet.FreeRubies, wallet.PaidRubies, wallet.FreeCoins, 0) : null!;

    private static Goods AtServer()
    {
        PBHomeResponse home = null!;
        Await(done => Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply =>
        {
            home = reply;
            done();
        }));
        return new(home.FreeRuby, home.PaidRuby, home.FreeCoin, home.UserLetterBoxCount);
    }

    private void Buy(string product)
    {
        var host = Host.Current;
        if (EventManager.GetValidPopupEvents().FirstOrDefault(sale => sale.SalesPopupEventItem.Any(item => item.BillingId == product)) is { } sale)
        {
            UIManager.ShowUI<HomeSalesPopup>()!.SetData(sale, fromList: false);
            host.Step(30);
            UIManager.GetUI<HomeSalesPopup>()!.OnClickBuy();
        }
        else
        {
            UIManager.PushState();
            HomeShop.Open(shop =>
            {
                if (product.StartsWith("coin", StringComparison.Ordinal)) shop.SetCoinUI();
                else shop.SetRubyUI();
            });
            host.Step(30);
            var words = UIManager.GetUI<HomeShop>()!.Object.FindAll<Text>().Find(text => text.Value == Products[product].Words);
            host.Tap(words?.Object ?? throw new InvalidOperationException($"{product} is on no shelf."));
        }
        GoOn();
    }

    /// <summary>Agrees to everything and pays, until there is nothing more to say, or the connection is gone.</summary>
    private void GoOn()
    {
        var host = Host.Current;
        // Three quiet looks in a row end the loop. Anything done, and loading too, sets idle to 0,
        // which the loop raises to 1 at once, so two more quiet looks of 30 steps each are enough
        // after that.
        for (var (idle, rounds) = (0, 0); idle < 3; idle++, rounds++)
        {
            Assert.True(rounds < 100, $"It never ends. {string.Join('\n', Logged)}");
            host.Step(30);
            if (host.Scenes.Find<Sheet>() is { } sheet && sheet.Exists())
            {
                host.Tap(sheet.Object.FindNamed("choice(Clone)")!);
                _payments++;
            }
            else if (host.Scenes.Find<BaseDialogue>() is { Object.IsActive: true } message)
            {
                // The message stays open while the connection is gone. When the program goes on,
                // the next GoOn finds _isCut lowered and agrees to it.
                if (_isCut) return;
                host.Tap(message.Object.FindNamed("Ok")!);
            }
            else if (UIManager.GetUI<HomeShopPackagePopup>() is { IsActive: true } package && !LoadingManager.IsLoadingActive)
            {
                package.OnClickOk();
            }
            else if (!LoadingManager.IsLoadingActive)
            {
                continue;
            }
            idle = 0;
        }
    }

    private sealed record Goods(long FreeRubies, long PaidRubies, long Coins, int Letters);
}
