/*
 * Checks that BillingProductInfo.Amount takes the point as decimal sign in a culture that writes a
 * comma, and gives 0 for null or text it can't read.
 */
using System.Globalization;
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class PriceTests
{
    [Theory]
    [InlineData("1.99", 1.99)]
    [InlineData("3000", 3000)]
    [InlineData("1,99", 0)]
    [InlineData("$1.99", 0)]
    [InlineData(null, 0)]
    public void A_price_reads_the_same_where_people_write_a_comma(string? price, double amount)
    {
        // With these signs, a reading bound to the culture would turn "1.99" into 199.
        CultureInfo.CurrentCulture = new("") { NumberFormat = { NumberDecimalSeparator = ",", NumberGroupSeparator = "." } };
        Assert.Equal((decimal)amount, BillingProductInfo.Amount(price));
    }
}
