namespace Zorpa;

public partial class HomeTopBar
{
    public static class Sample
    {
        /// <summary>More of everything than the counters can tell.</summary>
        public static HomeTopBar Riches()
        {
            SampleGame.Begin();
            var wallet = AppDirector.Player!.Wallet;
            wallet.SetChurros(120);
            wallet.SetCoin(12_345_678, 0);
            wallet.SetRuby(123_456, 0);
            return SampleGame.Show<HomeTopBar>();
        }
    }
}
