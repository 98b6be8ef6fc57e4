/*
 * Shows the purchase message once for each way its price is drawn: as coins, as rubies and as
 * cash.
 */
namespace Zorpa;

public sealed partial class CheckPurchaseDialogue
{
    public static new class Sample
    {
        public static CheckPurchaseDialogue Default() => Open(SellType.coin, 12_500);

        public static CheckPurchaseDialogue Ruby() => Open(SellType.ruby, 30);

        public static CheckPurchaseDialogue Cash() => Open(SellType.cash, 5900);

        private static CheckPurchaseDialogue Open(SellType type, int price)
        {
            var dialogue = SampleGame.Say<CheckPurchaseDialogue>();
            // The message is shown without options, so this second Init puts in the price.
            dialogue.Init(type, price, null, null, "", "#item_time_accept3");
            return dialogue;
        }
    }
}
