using System.Globalization;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>What a purchase brought, by the price that the store names.</summary>
internal static class Revenue
{
    public static string Of(OstrelBillingProductInfo product) =>
        BillingProductInfo.Amount(product.Price).ToString(CultureInfo.InvariantCulture);
}
