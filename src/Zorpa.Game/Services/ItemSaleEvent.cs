using PB.Content;

namespace Zorpa;

/// <summary>Products that are sold for less while an event runs.</summary>
[Later("the sale")]
public static class ItemSaleEvent
{
    public static void SetSaleEventItems(PBItemSaleEvent sales) { }
}
