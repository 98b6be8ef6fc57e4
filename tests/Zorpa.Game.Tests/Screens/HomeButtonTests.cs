/*
 * Tests the home screen's top bar and menu: how counters are written, when they move, and which
 * taps get through. The constructor opens the town and its home screens, and tests then change the
 * Wallet or tap buttons. Number reads a counter as the player sees it, and Screens lists the open
 * screens, so that a comparison before and after shows whether one press of back undoes what was
 * opened.
 */
namespace Zorpa.Tests;

/// <summary>The counters above the town and the menu below it.</summary>
public sealed class HomeButtonTests : TownTest
{
    public HomeButtonTests()
    {
        Open();
        UIManager.OnLoadHome();
        Host.Step();
    }

    private static HomeTopBar Bar => UIManager.GetUI<HomeTopBar>()!;

    private static Wallet Wallet => AppDirector.Player!.Wallet;

    /// <summary>
    /// The first row holds the largest values written in full. One more in any counter, and it
    /// shows its limit with a plus and without separators.
    /// </summary>
    [Theory]
    [InlineData(99, 9_999_999, 99_999, "99 9,999,999 99,999")]
    [InlineData(100, 10_000_000, 100_000, "99+ 9999999+ 99999+")]
    [InlineData(4, 1234, 0, "4 1,234 0")]
    public void Counters_tell_what_there_is_and_leave_room_for_each_other(long churros, long coins, long rubies, string seen)
    {
        Wallet.SetChurros(churros);
        Wallet.SetCoin(coins, 0);
        Wallet.SetRuby(rubies, 0);
        Bar.UpdateData();
        Host.Step();
        Assert.Equal(seen, $"{Number("Churros")} {Number("Coin")} {Number("Ruby")}");
        // Left and right edge of each, from the churros to the settings. If two overlapped, the
        // edges would no longer be in ascending order.
        var edges = new[] { "Churros", "Coin", "Ruby", "Settings" }.Select(name => Bar.Object.FindNamed(name, withInactive: true)!)
            .SelectMany(thing => new[] { thing.Area!.Rect.Min.X, thing.Area.Rect.Max.X }.Select(x => thing.Transform.LocalPosition.X + x)).ToArray();
        Assert.Equal(edges.Order(), edges);
    }

    [Fact]
    public void What_was_won_counts_when_it_has_landed()
    {
        Wallet.AddCoin(1000);
        Bar.PlayAddCoin(default);
        // The wallet already has 3,450, but an update during the flight must not show it. The
        // counter stands at 2,450 after 30 steps, is in between at 45, and arrives by 105.
        Bar.UpdateData();
        Host.Step(30);
        Assert.Equal("2,450", Number("Coin"));
        Host.Step(15);
        Assert.DoesNotContain(Number("Coin"), new[] { "2,450", "3,450" });
        Host.Step(60);
        Assert.Equal("3,450", Number("Coin"));
    }

    /// <summary>One press at a time, and none while something else has the player's attention.</summary>
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("town", false)]
    [InlineData("screen", false)]
    [InlineData("button", false)]
    public void The_menu_listens_when_nothing_else_goes_on(string busy, bool opens)
    {
        // Three separate things can block the menu: the town's global actions, a busy screen, and
        // a button pressed just before.
        if (busy == "town") Home.EnableGlobalAction = false;
        if (busy == "screen") UIManager.IsBusy = true;
        if (busy == "button") UIManager.HomeButtonClicked();
        Host.Tap(UIManager.GetUI<HomeBtnMenu>()!.Object.FindNamed("Deco")!);
        Assert.Equal(opens, UIManager.IsActivated<HomeDecoEdit>());
        // Takes the opened screen away again, so that the menu must be there in both cases.
        if (opens) UIManager.PopState();
        Assert.True(UIManager.IsActivated<HomeBtnMenu>());
    }

    /// <summary>Whatever is open when the player goes to the shop.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("Deco")]
    [InlineData("Character")]
    public void The_shop_leads_back_to_where_the_player_was(string menu)
    {
        EventManager.EventInfo = new PB.Content.PBContentResponse();
        if (menu != "") Host.Tap(UIManager.GetUI<HomeBtnMenu>()!.Object.FindNamed(menu)!);
        Host.Step(120);
        var before = Screens();
        if (menu != "")
        {
            // More rubies than the player has bring up the popup whose Ok is pressed next. This is
            // a second way into the shop, from within the open menu.
            GoodsAlarm.Check(SellType.ruby, int.MaxValue);
            Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        }
        // The counters are tapped one after the other while the shop is open. The last one, Plus,
        // decides that the churros are shown.
        foreach (var counter in new[] { "Coin", "Ruby", "Plus" })
        {
            Host.Tap(Bar.Object.FindNamed(counter)!);
            Host.Step(60);
        }
        Assert.True(UIManager.GetUI<HomeShop>() is { IsActive: true } shop && shop.IsChurrosShop());
        // A single press has to lead out, however many counters were tapped.
        Host.PressBack();
        Host.Step(60);
        Assert.Equal(before, Screens());
    }

    /// <summary>The bar lies above what its buttons open.</summary>
    [Theory]
    [InlineData("Settings", "Settings")]
    [InlineData("Coin", "Settings", "Ruby")]
    public void Nothing_opens_that_has_to_be_closed_twice(params string[] buttons)
    {
        EventManager.EventInfo = new PB.Content.PBContentResponse();
        var before = Screens();
        foreach (var button in buttons)
        {
            // From the second button on, the tap goes to the bar while another screen is open
            // beneath it.
            Host.Tap(Bar.Object.FindNamed(button)!);
            Host.Step(70);
        }
        Assert.NotEqual(before, Screens());
        Host.PressBack();
        Host.Step(60);
        Assert.Equal(before, Screens());
    }

    /// <summary>
    /// Sorted by name, so the order in the scene doesn't matter, while a screen that is there twice
    /// appears twice.
    /// </summary>
    private string Screens() => string.Join(' ', Host.Scenes.FindAll<BaseUI>().Select(screen => screen.GetType().Name).Order());

    private static string Number(string counter) => Bar.Object.FindNamed(counter)!.FindNamed("Inside")!.FindNamed("Text")!.Need<Text>().Value;
}
