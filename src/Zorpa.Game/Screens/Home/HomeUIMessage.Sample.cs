namespace Zorpa;

public sealed partial class HomeUIMessage
{
    public static class Sample
    {
        public static HomeUIMessage Default() =>
            SampleGame.Show<HomeUIMessage>(message => message.SetText("#warning_invite_friends_sent"));

        public static HomeUIMessage Reward() => Open(churros: 2, coins: 1500, rubies: 10);

        /// <summary>More of everything than can be told.</summary>
        public static HomeUIMessage Riches() => Open(churros: 1200, coins: 150_000, rubies: 150_000);

        private static HomeUIMessage Open(int churros, int coins, int rubies) =>
            SampleGame.Show<HomeUIMessage>(message => message.SetReward(new RewardMessageInfo
            {
                ChurrosItemData = MasterData.GetItem("churros"),
                ChurrosCount = churros,
                CoinItemData = MasterData.GetItem("coin"),
                CoinCount = coins,
                RubyItemData = MasterData.GetItem("ruby"),
                RubyCount = rubies,
            }));
    }
}
