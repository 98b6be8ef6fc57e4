/*
 * Opens the question with a fixed price in rubies or coins; both callbacks are null, so no answer
 * sets off a purchase.
 */
namespace Zorpa;

public sealed partial class HomePurchasePopup
{
    public static class Sample
    {
        public static HomePurchasePopup Default() => Ask(SellType.ruby, 15);

        public static HomePurchasePopup Coins() => Ask(SellType.coin, 12000);

        private static HomePurchasePopup Ask(SellType type, int price) => SampleGame.Show<HomePurchasePopup>(
            popup => popup.SetData(type, price, null, null, "#character_buy_check", "#ui_gacha_confirm"));
    }
}
