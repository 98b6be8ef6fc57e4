/*
 * Shows the oven's screen for several win streaks; the oven must be heated first, because the
 * screen reads the streak when shown.
 */
namespace Zorpa;

public partial class HomeGavriOven
{
    public static class Sample
    {
        public static HomeGavriOven Default() => Open(wins: 2);

        public static HomeGavriOven Empty() => Open(wins: 0);

        public static HomeGavriOven Full() => Open(wins: 3);

        private static HomeGavriOven Open(int wins)
        {
            SampleOven.Heat(wins);
            return SampleGame.Show<HomeGavriOven>();
        }
    }
}
