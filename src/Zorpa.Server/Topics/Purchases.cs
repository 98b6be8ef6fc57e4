/*
 * Sells products by their billing ids: Buy has them from the request, BuySpecial finds them by
 * shelf and number, and both end in Sell. BuyOnSale leaves the choice to the player's own method,
 * by event and seq.
 */
using PB.Item;

namespace Zorpa.Backend;

/// <summary>Products of the shop, for what the player has in the purse.</summary>
internal static class Purchases
{
    public static PBPurchaseResponse Buy(Player player, Ask ask) => Sell(player, ask.Read<PBPurchaseRequest>().ShopProductList);

    /// <summary>What bears a number of its own on its shelf.</summary>
    public static PBPurchaseResponse BuySpecial(Player player, Ask ask)
    {
        var request = ask.Read<PBEventPurchaseRequest>();
        // Select is lazy: an id is looked up only when the loop in Sell gets to it.
        return Sell(player, request.ShopEventNo.Select(number => Shelves.Find(request.ShopEventType, number)?.BillingId
            ?? throw new Refusal(ErrorCode.SoldOut, $"{request.ShopEventType} has no number {number}.")));
    }

    public static PBESalesPopupEventPurchaseResponse BuyOnSale(Player player, Ask ask)
    {
        var letters = player.Account.LetterCount;
        player.BuyOnSale(ask.Number("eventNo"), ask.Number("seq"));
        return player.WithBalances(new PBESalesPopupEventPurchaseResponse
        {
            UserSalesPopupEvent = { player.Home.UserSalesPopupEvent },
            IsReceivedLetter = player.Account.LetterCount > letters,
        });
    }

    private static PBPurchaseResponse Sell(Player player, IEnumerable<string> billingIds)
    {
        // Noted before the loop, since the difference over all purchases decides: from 4 to 6
        // IsReceivedLetter is true, and with no products it stays false.
        var letters = player.Account.LetterCount;
        foreach (var billingId in billingIds) player.Buy(billingId);
        return player.WithBalances(new PBPurchaseResponse
        {
            UserItemList = { player.Home.UserItems },
            IsReceivedLetter = player.Account.LetterCount > letters,
        });
    }
}
