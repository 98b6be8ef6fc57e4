/*
 * Shows the oven's popup after two and after three wins. The oven is heated and its step set
 * before opening, because OnShow reads both to choose between the bread and the notice that it's
 * over.
 */
namespace Zorpa;

public partial class InGameGavriOvenContinue
{
    public static new class Sample
    {
        public static InGameGavriOvenContinue Default() => Open(wins: 2);

        public static InGameGavriOvenContinue Full() => Open(wins: 3);

        private static InGameGavriOvenContinue Open(int wins)
        {
            SampleOven.Heat(wins);
            Game.IngameItem.GavriOvenStartStep = wins;
            return ContinuePopup.Sample.Open<InGameGavriOvenContinue>();
        }
    }
}
