using System.Globalization;

namespace Zorpa.Sdk;

/// <summary>A product as the store describes it.</summary>
public sealed class BillingProductInfo : Record<BillingProductInfo>
{
    private string _productId = "";
    private string _currency = "";
    private string _price = "";
    private string _displayPrice = "";
    private string _storeLocation = "";

    public BillingProductInfo() { }

    public BillingProductInfo(BillingProductInfo other) => CopyData(other);

    /// <summary>What a price says, which has a point in every country: "1.99". 0 for what is no price.</summary>
    public static decimal Amount(string? price) =>
        decimal.TryParse(price, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var amount) ? amount : 0;

    public string getProductId() => _productId;
    public void setProductId(string id) => _productId = id;

    /// <summary>"USD".</summary>
    public string getCurrency() => _currency;
    public void setCurrency(string currency) => _currency = currency;

    /// <summary>For <see cref="Amount"/>; players read the display price.</summary>
    public string getPrice() => _price;
    public void setPrice(string price) => _price = price;

    public string getDisplayPrice() => _displayPrice;
    public void setDisplayPrice(string price) => _displayPrice = price;

    /// <summary>The country for which the store has these prices.</summary>
    public string getStoreLocation() => _storeLocation;
    public void setStoreLocation(string location) => _storeLocation = location;
}
