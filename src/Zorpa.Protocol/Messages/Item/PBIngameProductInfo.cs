using Zorpa;

namespace PB.Item;

public sealed partial class PBIngameProductInfo : Message
{
    public bool IsOnSale() => SaleRate >= 1;

    public int PriceToPay() => Price == 0 ? 0 : IsOnSale() ? SalePrice : Price;

    /// <summary>Which buy button the offer gets. A continue shows a sale only while the item's own sale runs.</summary>
    public OfferForm Form(bool saleRuns = true) =>
        Price == 0 ? OfferForm.Free : IsOnSale() && saleRuns ? OfferForm.Sale : OfferForm.Normal;
}
