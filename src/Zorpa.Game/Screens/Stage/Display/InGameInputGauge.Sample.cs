/*
 * Shows the gauge appearing with an item's picture and "X3".
 */
namespace Zorpa;

public partial class InGameInputGauge
{
    public static class Sample
    {
        public static InGameInputGauge Default() => SampleGame.Show<InGameInputGauge>(gauge => gauge.Appear("item_out_minibomb", 3));
    }
}
