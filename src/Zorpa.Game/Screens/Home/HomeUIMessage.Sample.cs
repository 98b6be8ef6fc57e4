/*
 * Shows home messages over a sample game, filling each in the callback given to Show: Default with
 * a text key, the others with rewards through Received.
 */
namespace Zorpa;

public sealed partial class HomeUIMessage
{
    public static class Sample
    {
        public static HomeUIMessage Default() =>
            SampleGame.Show<HomeUIMessage>(message => message.SetText("#warning_invite_friends_sent"));

        public static HomeUIMessage Reward() => Received(churros: 2, coins: 1500, rubies: 10);

        /// <summary>More of everything than can be told.</summary>
        public static HomeUIMessage Riches() => Received(churros: 1200, coins: 150_000, rubies: 150_000);

        /// <summary>
        /// Counts go in uncut, and SetReward limits them: 1200 churros are shown as 999 and 150,000
        /// coins as 99,999.
        /// </summary>
        public static HomeUIMessage Received(int churros, int coins, int rubies) =>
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
