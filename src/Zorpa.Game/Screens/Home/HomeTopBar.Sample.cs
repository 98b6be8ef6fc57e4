/*
 * Builds top bars in fixed states over a sample game. Open begins the game, writes the three
 * amounts into the player's wallet and then shows the bar, so that its first reading finds them.
 * Riches and Full differ in their amounts and lit marks, while Gain adds to the wallet behind a
 * bar that is already shown and then starts the flights.
 */
namespace Zorpa;

public sealed partial class HomeTopBar
{
    public static class Sample
    {
        /// <summary>More of everything than the counters can tell.</summary>
        public static HomeTopBar Riches() => Open(120, 12_345_678, 123_456);

        /// <summary>With every way and mark that it can have.</summary>
        public static HomeTopBar Full()
        {
            var bar = Open(99, 9_999_999, 99_999);
            foreach (var counter in new[] { bar._churros, bar._coin, bar._ruby }) counter.HasEvent = true;
            bar._churrosPlus.Object.IsActive = bar._settingBtnObj.IsActive = bar._newButton.IsActive = true;
            return bar;
        }

        /// <summary>Everything flies in.</summary>
        public static HomeTopBar Gain()
        {
            var bar = Open(3, 2450, 180);
            var wallet = AppDirector.Player!.Wallet;
            // The bar was shown with 2450 coins; adding 550 afterwards leaves 3000 in the wallet
            // for the flight to bring in.
            wallet.AddChurros(1);
            wallet.AddCoin(550);
            wallet.AddRuby(20);
            bar.PlayAddChurros(default);
            bar.PlayAddCoin(default);
            bar.PlayAddRuby(default);
            return bar;
        }

        private static HomeTopBar Open(long churros, long coins, long rubies)
        {
            SampleGame.Begin();
            var wallet = AppDirector.Player!.Wallet;
            wallet.SetChurros(churros);
            wallet.SetCoin(coins, 0);
            wallet.SetRuby(rubies, 0);
            return SampleGame.Show<HomeTopBar>();
        }
    }
}
