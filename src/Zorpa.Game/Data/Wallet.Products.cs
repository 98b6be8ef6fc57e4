namespace Zorpa;

/// <summary>Products chosen for a stage and paid for when it starts. Until then their price is held back.</summary>
public sealed partial class Wallet
{
    private readonly List<ShopData> _toBePayProducts = [];

    public void AddToBePayProduct(ShopData? product)
    {
        if (product is not null && !_toBePayProducts.Contains(product)) _toBePayProducts.Add(product);
    }

    public void RemoveToBePayProduct(ShopData? product)
    {
        if (product is not null) _toBePayProducts.Remove(product);
    }

    public void ResetToBePayProducts() => _toBePayProducts.Clear();

    private long HeldBack(SellType sellType)
    {
        var sum = 0L;
        foreach (var product in _toBePayProducts)
            if (product.SellType == sellType) sum += product.SellPrice;
        return sum;
    }
}
