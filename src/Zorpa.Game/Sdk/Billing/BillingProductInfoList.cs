namespace Zorpa.Sdk;

/// <summary>What the store has of the products that it was asked for.</summary>
public sealed class BillingProductInfoList : Record<BillingProductInfoList>
{
    private BillingProductInfoVector _products = [];

    public BillingProductInfoList() { }

    public BillingProductInfoList(BillingProductInfoList other) => CopyData(other);

    /// <summary>The list itself, to be changed in its place.</summary>
    public BillingProductInfoVector productList() => _products;
    public BillingProductInfoVector getProductList() => _products;
    public void setProductList(BillingProductInfoVector products) => _products = Copies.Of(products);
}
