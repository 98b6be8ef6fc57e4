/*
 * Opens the home entry popup over a prepared oven: the wins are set first, then the popup's own
 * default sample is shown.
 */
namespace Zorpa;

public partial class GavriOvenEntryEventButton
{
    public static class Sample
    {
        public static HomeEntryPopup Default() => Open(wins: 2);

        public static HomeEntryPopup Empty() => Open(wins: 0);

        private static HomeEntryPopup Open(int wins)
        {
            SampleOven.Heat(wins);
            return HomeEntryPopup.Sample.Default();
        }
    }
}
