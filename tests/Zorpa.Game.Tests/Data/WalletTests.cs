/*
 * Covers churros that grow back with time and the coins and rubies that are spent or held back.
 * Churros depend on a count, the moment growing began and the clock, which the tests move with
 * Sleep. Without another configuration one grows in 30 minutes, up to five. Products chosen for
 * payment lower what can be spent without touching the balance itself.
 */
using PB.Item;

namespace Zorpa.Tests;

public sealed class WalletTests : PlayerTest
{
    [Fact]
    public void Churros_grow_back_to_five_over_the_hours()
    {
        Player.RenewGoods(Balances.Of(new PBPurchaseResponse { Churros = 2, ChurrosRegenStart = Now }));
        var counts = new List<long>();
        for (var minutes = 0; minutes <= 180; minutes += 15)
        {
            // The count is taken before each sleep, so the first is from minute 0. Starting at 2,
            // the fifth arrives after 3 × 30 = 90 minutes, at the seventh place.
            counts.Add(Wallet.Churros);
            Sleep(TimeSpan.FromMinutes(15));
        }
        Assert.Equal([2, 2, 3, 3, 4, 4, 5, 5, 5, 5, 5, 5, 5], counts);
    }

    [Fact]
    public void More_than_five_wait_until_they_are_used()
    {
        Wallet.SetChurros(7, Now - 1);
        Assert.Equal("MAX", Wallet.RemainChurrosTime());
        Sleep(TimeSpan.FromHours(5));
        Wallet.UseChurros(1);
        Wallet.UseChurros(1);
        Assert.Equal(5, Wallet.Churros);

        // The next one begins to grow when the first of the five is used.
        Wallet.UseChurros(1);
        Wallet.CheckDeltaTime();
        Assert.Equal((4, "30:00"), (Wallet.Churros, Wallet.RemainChurrosTime()));
    }

    [Fact]
    public void Five_that_have_grown_are_worth_five()
    {
        Player.RenewGoods(Balances.Of(new PBPurchaseResponse { Churros = 1, ChurrosRegenStart = Now }));
        // Three hours would be enough for six more, but growth ends at five. Using one leaves 4,
        // and 31 minutes bring the fifth back.
        Sleep(TimeSpan.FromHours(3));
        Wallet.UseChurros(1);
        Sleep(TimeSpan.FromMinutes(31));
        Assert.Equal(5, Wallet.Churros);
    }

    [Fact]
    public void The_configuration_sets_the_pace_but_never_stops_time()
    {
        Wallet.SetChurros(0, Now);
        Sleep(TimeSpan.FromMinutes(10));
        // A pace of 0 must give nothing and not fail, yet the ten minutes stay on the account: at
        // 5 minutes apiece they are worth 2.
        Wallet.CHURROS_EARN_M_SECOND = 0;
        Wallet.CheckDeltaTime();
        Assert.Equal(0, Wallet.Churros);
        Wallet.CHURROS_EARN_M_SECOND = 5 * 60_000;
        Wallet.CheckDeltaTime();
        Assert.Equal(2, Wallet.Churros);
    }

    [Fact]
    public void While_churros_are_free_the_countdown_is_theirs()
    {
        Wallet.SetChurros(7, Now);
        // The amount is in seconds: 90 read as 01:30. Without it, seven churros would show "MAX".
        Player.AddItems(RewardChecker.CHURROS_TIME, 90);
        Assert.Equal("01:30", Wallet.RemainChurrosTime());
    }

    [Fact]
    public void Chosen_products_hold_their_price_back_once()
    {
        Load(("Item/shop", """
            [
              { "billing_id": "bomb", "type": "item", "sell_type": "ruby", "sell_price": 30 },
              { "billing_id": "hammer", "type": "item", "sell_type": "coin", "sell_price": 100 }
            ]
            """));
        Wallet.SetRuby(free: 40, paid: 0);
        Wallet.SetCoin(free: 90, paid: 60);
        var (bomb, hammer) = (MasterData.GetShopItem("bomb")!, MasterData.GetShopItem("hammer")!);
        // The bomb is chosen twice but held back once, and null is passed over: 40 - 30 = 10
        // rubies and 150 - 100 = 50 coins can still be spent, while FreeRubies stays at 40.
        foreach (var product in new[] { bomb, hammer, bomb, null }) Wallet.AddToBePayProduct(product);
        Assert.Equal((10, 40, 50), (Player.GetGoodCount("ruby"), Wallet.FreeRubies, Wallet.Coins));
        Assert.Equal((false, false), (Player.CheckCanBuyGoods(bomb), Player.CheckCanBuyGoods(hammer)));

        Wallet.RemoveToBePayProduct(hammer);
        Assert.Equal((false, true), (Player.CheckCanBuyGoods(bomb), Player.CheckCanBuyGoods(hammer)));
        Wallet.ResetToBePayProducts();
        Assert.True(Player.CheckCanBuyGoods(bomb));
    }

    /// <summary>
    /// Both cases start with 20 rubies and spend 10. With 3 paid ones, those go first and 7 free
    /// ones follow; with 15, all ten are paid ones and 5 are left.
    /// </summary>
    [Theory]
    [InlineData(3, 0)]
    [InlineData(15, 5)]
    public void Paid_rubies_are_spent_first(int paid, int paidLeft)
    {
        Wallet.SetRuby(20 - paid, paid);
        Player.UseGoods(SellType.ruby, 10);
        Assert.Equal((10, paidLeft), (Wallet.Rubies, Wallet.PaidRubies));
    }
}
