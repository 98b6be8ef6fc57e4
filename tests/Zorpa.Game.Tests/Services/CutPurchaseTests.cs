using PB.Home;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>Whatever the connection does to a purchase, the player pays once and has the goods once, and both sides know it.</summary>
public sealed class CutPurchaseTests : RealServerTest
{
    private const string Shop = "api/shop/purchase", Special = "api/shopEvent/purchase", Sale = "api/event/salespopup/purchase";

    private static readonly string[] InStore = ["api/authorize", $"{Shop}/reserve", "platform/products", $"{Shop}/callback"];

    /// <summary>What buying takes, and what is there afterwards. Players begin with 50 rubies, 1000 coins and a letter.</summary>
    private static readonly Dictionary<string, (string[] Steps, Goods After)> Products = new()
    {
        ["coin_1000"] = ([Shop], new(40, 0, 2000, 1)),
        ["coin_welcome"] = ([Special], new(40, 0, 4000, 1)),
        ["ruby_25"] = (InStore, new(51, 25, 1000, 1)),
        ["package_welcome"] = (InStore, new(70, 0, 3000, 3)),
        ["package_feast_1"] = ([Sale], new(40, 0, 2500, 3)),
        ["package_feast_2"] = ([.. InStore, Sale], new(55, 0, 4500, 4)),
    };

    /// <summary>No purchase is under way.</summary>
    private bool _isOver;

    private Action? _sendAgain;
    private int _payments;

    public CutPurchaseTests() => ComeIn();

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
        if (product == "package_feast_2") Buy("package_feast_1");
        var isCut = false;
        Backend.Answer = call =>
        {
            var path = call.Path.Split('?')[0].Trim('/');
            var isNow = !isCut && (path == step || step == Sale && path.StartsWith(Sale, StringComparison.Ordinal));
            var answer = !isCut && (!isNow || isHeard) ? Forward(call) : null;
            isCut |= isNow;
            return isCut ? null : answer;
        };
        Buy(product);
        Assert.True(isCut);

        Backend.Answer = Forward;
        using var later = ends ? new Host(Host.Settings) : null;
        if (ends) ComeIn();
        var after = Products[product].After;
        for (var tries = 0; tries < 3 && Held != after with { Letters = 0 }; tries++) GoOn(product);

        Assert.Equal(after with { Letters = 0 }, Held);
        Assert.Equal(after, AtServer());
        Assert.Equal(MasterData.GetShopItem(product)!.SellType == SellType.cash ? 1 : 0, _payments);
    }

    private static Goods Held => AppDirector.Player!.Wallet is var wallet ? new(wallet.FreeRubies, wallet.PaidRubies, wallet.Coins, 0) : null!;

    private static Goods AtServer()
    {
        PBHomeResponse? home = null;
        Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, null, reply => home = reply);
        Assert.True(Host.Current.StepUntil(() => home is not null));
        return new(home!.FreeRuby, home.PaidRuby, home.FreeCoin, home.UserLetterBoxCount);
    }

    /// <summary>What the title does, in its order.</summary>
    private void ComeIn()
    {
        Enter("Home");
        StartPlatform();
        var isReady = false;
        BillingUtil.BillingInitialize(_ => isReady = true);
        Assert.True(Host.Current.StepUntil(() => isReady));
        SignIn();
        isReady = false;
        EventManager.Check(() => isReady = true);
        Assert.True(Host.Current.StepUntil(() => isReady));
    }

    /// <summary>Does what was offered after a failure, or else begins anew.</summary>
    private void GoOn(string product)
    {
        _isOver = false;
        if (Host.Current.Scenes.Find<ImagePopup>() is { } message && message.Exists()) message.OnClickOk();
        else if (_sendAgain is not null) _sendAgain();
        else Buy(product);
        PayUntilOver();
    }

    private void Buy(string product)
    {
        _isOver = false;
        var row = MasterData.GetShopItem(product)!;
        var sale = EventManager.GetValidPopupEvents().FirstOrDefault(sale => sale.SalesPopupEventItem.Any(item => item.BillingId == product));
        var special = EventManager.EventInfo!.ShopEvent.Event.FirstOrDefault(one => one.BillingId == product);
        Action bought = sale is null ? End : () => Tell(sale.EventMaster.EventNo, sale.SalesPopupEventItem.First(item => item.BillingId == product).Seq);
        if (row.SellType == SellType.cash)
            new StorePurchase(row) { Bought = bought, Refused = End, Cancelled = End, SoldByServer = End }.Start();
        else if (sale is not null)
            bought();
        else if (special is { ShopEventNo: not 0 })
            Buy(Special, new PBEventPurchaseRequest { ShopEventNo = { special.ShopEventNo }, ShopEventType = special.ShopEventType });
        else
            Buy(Shop, new PBPurchaseRequest { ShopProductList = { product } });
        PayUntilOver();
    }

    private void Buy(string path, Message request)
    {
        Purchase purchase = null!;
        purchase = new Purchase(new(path)) { Bought = _ => End(), TryAgain = () => purchase.Send(request), AskForNewOffer = End };
        purchase.Send(request);
    }

    private void Tell(int eventNo, int seq) => Server.Report<PBESalesPopupEventPurchaseResponse>(
        ServerAPI.SalesPopupEventPurchase(eventNo, seq), new PBUserSalesPopupEvent(), _ => End(), (_, sendAgain) =>
        {
            _sendAgain = sendAgain;
            End();
        });

    private void End() => _isOver = true;

    /// <summary>Until something has to be decided.</summary>
    private void PayUntilOver()
    {
        var host = Host.Current;
        while (true)
        {
            SceneObject? price = null;
            Assert.True(host.StepUntil(() => _isOver || host.Scenes.Find<ImagePopup>().Exists()
                || (price = host.Scenes.FindNamed("choice(Clone)")).Exists()), string.Join('\n', Logged));
            if (!price.Exists()) return;
            host.Step(30);
            host.Tap(price!);
            host.Step(30);
            _payments++;
        }
    }

    private sealed record Goods(long FreeRubies, long PaidRubies, long Coins, int Letters);
}
