/*
 * Shows the price tag over the garden or, without that actor, over its own parent.
 */
namespace Zorpa;

public partial class HomeDecoDeduction
{
    public static class Sample
    {
        public static HomeDecoDeduction Default() => SampleGame.Show<HomeDecoDeduction>(
            tag => tag.SetSellData(HomeTownManager.GetActor("meadow_garden")?.Object ?? tag.Object.Parent!, SellType.star, 3));
    }
}
