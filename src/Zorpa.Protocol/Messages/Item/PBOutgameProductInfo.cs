using Zorpa;

namespace PB.Item;

public sealed partial class PBOutgameProductInfo : Message
{
    /// <summary>The item that makes this one free and unlimited while it runs.</summary>
    public string TimeItemId() => ItemId + "_time";

    public bool IsOnSale() => SaleRate != 0;

    public int PriceToPay() => IsOnSale() ? SalePrice : Price;

    /// <summary>What the player can do with the item before the stage.</summary>
    public ItemAccess Access(long owned, bool timeItemRuns) =>
        timeItemRuns ? ItemAccess.Unlimited
        : owned >= 1 ? ItemAccess.Owned
        : BillingId == "" ? ItemAccess.Locked
        : ItemAccess.ForSale;
}
