/*
 * Opens the reward after one, two or three wins, heating the oven first because Show reads the
 * step from EventManager.
 */
namespace Zorpa;

public partial class InGameGavriOvenReward
{
    public static class Sample
    {
        public static InGameGavriOvenReward Default() => Open(wins: 2);

        public static InGameGavriOvenReward First() => Open(wins: 1);

        public static InGameGavriOvenReward Full() => Open(wins: 3);

        private static InGameGavriOvenReward Open(int wins)
        {
            SampleOven.Heat(wins);
            return SampleGame.Show<InGameGavriOvenReward>(reward => reward.Show(static () => { }));
        }
    }
}
