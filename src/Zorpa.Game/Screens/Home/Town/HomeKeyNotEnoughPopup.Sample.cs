/*
 * Opens the popup for rubies or for coins, each of which brings up its own hint. Without a
 * callback, its buttons report to nobody.
 */
namespace Zorpa;

public sealed partial class HomeKeyNotEnoughPopup
{
    public static class Sample
    {
        public static HomeKeyNotEnoughPopup Default() => Open(ItemType.RUBY, 250);

        public static HomeKeyNotEnoughPopup Coins() => Open(ItemType.COIN, 12000);

        private static HomeKeyNotEnoughPopup Open(ItemType type, int count) => SampleGame.Show<HomeKeyNotEnoughPopup>(
            popup => popup.ShowPopup(CharacterType.Gacha, MasterData.ItemTypeToId(type), count, callback: null));
    }
}
