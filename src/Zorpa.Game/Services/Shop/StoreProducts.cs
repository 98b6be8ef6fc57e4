using System.Text.Json;

namespace Zorpa;

/// <summary>What the store told of its products. The next run knows it, too, until the store says something newer.</summary>
internal sealed class StoreProducts
{
    private const string FileName = "price.save";

    private readonly Dictionary<string, OstrelBillingProductInfo> _products = Read();

    public bool IsEmpty => _products.Count == 0;

    private static Folder Folder => Host.Current.Storage;

    public OstrelBillingProductInfo? Find(string productId) => _products.GetValueOrDefault(productId);

    public void Add(IEnumerable<OstrelBillingProductInfo> products)
    {
        foreach (var product in products) _products[product.ProductId] = product;
        try
        {
            Folder.Write(FileName, _products.SerializeToByteArray());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"{FileName} can't be written", error.Message);
        }
    }

    /// <summary>Prices can be had anew, so a damaged file is no more than told.</summary>
    private static Dictionary<string, OstrelBillingProductInfo> Read()
    {
        try
        {
            return Folder.Read(FileName).Deserialize<Dictionary<string, OstrelBillingProductInfo>>() ?? [];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"{FileName} can't be read", error.Message);
            return [];
        }
    }
}
