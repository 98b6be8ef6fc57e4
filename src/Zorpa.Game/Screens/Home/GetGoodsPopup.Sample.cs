/*
 * Opens the popup through SampleGame with fixed goods, 1500 coins or 30 rubies, passed to SetData.
 */
namespace Zorpa;

public sealed partial class GetGoodsPopup
{
    public static class Sample
    {
        public static GetGoodsPopup Default() => SampleGame.Show<GetGoodsPopup>(popup => popup.SetData(ItemType.COIN, 1500));

        public static GetGoodsPopup Ruby() => SampleGame.Show<GetGoodsPopup>(popup => popup.SetData(ItemType.RUBY, 30));
    }
}
