/*
 * Turns the ids a client asks about into what its shop shows: currency, price, name and words. Ids
 * whose lookup gives null drop out at OfType, so the answer can be shorter than the request. The
 * country only picks the price column and sign; one that isn't listed gets US dollars.
 */
using System.Globalization;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>What is sold for real money, at the prices of each country.</summary>
internal sealed class Store(Tables tables)
{
    public PBStoreResponse Describe(Player player, Ask ask)
    {
        var request = ask.Read<PBStoreRequest>();
        var products = request.ProductIds.Select(tables.FindInStore).OfType<ShopToken>();
        return new PBStoreResponse { Products = { products.Select(product => Describe(product, request.Country)) } };
    }

    private PBStoreProduct Describe(ShopToken product, string country)
    {
        // Tiers below 1 share the prices of tier 1. First throws if a tier has no row, which fails
        // the whole answer.
        var prices = tables.Prices.First(row => row.tier == Math.Max(product.tier, 1));
        var (currency, sign, price) = country switch
        {
            "KR" => ("KRW", "₩", prices.krw),
            "JP" => ("JPY", "¥", prices.jpy),
            "TW" => ("TWD", "$", prices.twd),
            "TH" => ("THB", "฿", prices.thb),
            _ => ("USD", "$", prices.usd),
        };
        // The decimal keeps the decimals of the table's text, and Scale repeats them on display:
        // "4.90" shows as $4.90, "1200" as ¥1,200.
        var amount = decimal.Parse(price!, CultureInfo.InvariantCulture);
        var (item, count) = (tables.Items.First(row => row.item_id == product.item_id), product.count + product.bonus_count);
        return new PBStoreProduct
        {
            ProductId = product.product_aos,
            Currency = currency,
            Price = amount.ToString(CultureInfo.InvariantCulture),
            DisplayPrice = sign + amount.ToString($"n{amount.Scale}", CultureInfo.InvariantCulture),
            Name = item.name ?? "",
            Words = count > 1 ? $"× {count.ToString("n0", CultureInfo.InvariantCulture)}" : item.desc ?? "",
        };
    }
}
