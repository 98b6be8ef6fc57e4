using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>It is sold only once to everybody, and the player has had it.</summary>
    public bool HasForGood(string billingId) => Account.BoughtForGood.Contains(billingId);

    /// <summary>Buys from an offer. What was paid for in the store was bought with that, and asking for it changes nothing.</summary>
    public void BuyOnSale(int eventNo, int seq)
    {
        var purchase = new PBUserSalesPopupEvent { EventNo = eventNo, Seq = seq };
        if (Account.Orders.Any(order => order.IsDelivered && purchase.Equals(order.Sale))) return;
        var sale = Sales.For(this).FirstOrDefault(sale => sale.EventMaster.EventNo == eventNo)
            ?? throw new Refusal(ErrorCode.EventOver, $"Offer {eventNo} is over.");
        Buy(sale.SalesPopupEventItem.FirstOrDefault(item => item.Seq == seq)?.BillingId ?? "");
    }

    /// <summary>Refuses what the player has had as often as anybody may, and what isn't its turn yet.</summary>
    /// <returns>What counts as bought from an offer with it; null for what is no part of one.</returns>
    private PBUserSalesPopupEvent? CheckLimitOf(string billingId)
    {
        if (HasForGood(billingId)) throw new Refusal(ErrorCode.SoldOut, $"Nobody gets a second {billingId}.");
        foreach (var sale in Sales.For(this))
        {
            if (sale.SalesPopupEventItem.FirstOrDefault(item => item.BillingId == billingId) is not { } item) continue;
            var isOpen = sale.SalesType == PBEventConditionType.Accumulation
                ? sale.NextProduct(Home.UserSalesPopupEvent) == item.Seq
                : !sale.IsSoldOut(Home.UserSalesPopupEvent);
            return isOpen
                ? new PBUserSalesPopupEvent { EventNo = sale.EventMaster.EventNo, Seq = item.Seq }
                : throw new Refusal(ErrorCode.SoldOut, $"Offer {sale.EventMaster.EventNo} doesn't sell {billingId} now.");
        }
        return null;
    }
}
