using Zorpa;

namespace PB.Item;

public sealed partial class PBIngameProductInfo : Message
{
    /// <summary>Which buy button the offer gets.</summary>
    /// <param name="saleRuns">A continue is on sale only while the sale of its item runs.</param>
    public OfferForm Form(bool saleRuns = true) =>
        Price == 0 ? OfferForm.Free : SaleRate >= 1 && saleRuns ? OfferForm.Sale : OfferForm.Normal;

    /// <summary>The price on that button.</summary>
    /// <inheritdoc cref="Form"/>
    public int PriceToPay(bool saleRuns = true) => Form(saleRuns) == OfferForm.Sale ? SalePrice : Price;
}
