using System.Globalization;

namespace Zorpa;

/// <summary>What a purchase brought, by the price that the store names.</summary>
internal static class Revenue
{
    /// <summary>"1.99" and "1,200" are prices whatever the language; what is none brings 0.</summary>
    public static string Of(OstrelBillingProductInfo product) =>
        (decimal.TryParse(product.Price, NumberStyles.Number, CultureInfo.InvariantCulture, out var price) ? price : 0)
        .ToString(CultureInfo.InvariantCulture);
}
