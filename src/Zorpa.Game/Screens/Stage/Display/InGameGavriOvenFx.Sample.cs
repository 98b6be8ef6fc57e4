/*
 * Shows the oven with three things and with one, since Show picks its pictures and animation by
 * the number of ids.
 */
namespace Zorpa;

public partial class InGameGavriOvenFx
{
    public static class Sample
    {
        public static InGameGavriOvenFx Default() =>
            SampleGame.Show<InGameGavriOvenFx>(oven => oven.Show(["item_out_minibomb", "item_out_linebomb", "item_out_rainbowbomb"]));

        public static InGameGavriOvenFx First() => SampleGame.Show<InGameGavriOvenFx>(oven => oven.Show(["item_out_minibomb"]));
    }
}
