/*
 * Checks where BillingUtil.PriceOf gets a price: from the tables, in the currency of the country
 * code, until GetProductInfo has heard from the store. Prices from the store are kept in
 * price.save for the next run.
 */
namespace Zorpa.Tests;

/// <summary>What products of the store cost, by the tables and by the store.</summary>
public sealed class StorePriceTests : RealServerTest
{
    private const string ByTable = "₩3,000", ByStore = "$1.99";

    public StorePriceTests()
    {
        SignIn();
        Setting.ServerCountryCode = "kr";
    }

    private static string Price => BillingUtil.PriceOf(MasterData.GetShopItem("ruby_25")!);

    [Fact]
    public void Prices_come_in_tens_and_one_lost_answer_spoils_no_other()
    {
        Assert.Equal(ByTable, Price);
        var questions = 0;
        Backend.Answer = call => Interlocked.Increment(ref questions) == 2 ? null : Forward(call);
        foreach (var isWhole in new[] { false, true })
        {
            // 23 products make three questions. Counting from 0, the second is lost and the result
            // is False; counting from 2 goes 3, 4, 5, never meets the 2 that loses an answer, and
            // gives True.
            questions = isWhole ? 2 : 0;
            // Each ten has it, so that it doesn't matter which answer is lost.
            BillingUtil.GetProductInfo(Enumerable.Range(0, 23).Select(i => i % 10 == 0 ? "zorpa.ruby_25" : $"zorpa.other_{i}"), isSuccess => Hear($"{isSuccess}"));
            Wait(1);
            Assert.Equal((isWhole ? 5 : 3, ByStore), (questions, Price));
        }
        Assert.Equal(["False", "True"], Heard);
    }

    [Theory]
    [InlineData(null, ByStore)]
    [InlineData("{\"zorpa.ruby_25\":{}}", ByTable)]
    [InlineData("no list", ByTable)]
    public void The_next_run_knows_them_unless_the_file_is_damaged(string? file, string price)
    {
        BillingUtil.GetProductInfo(["zorpa.ruby_25"], isSuccess => Hear($"{isSuccess}"));
        Wait(1);
        if (file is not null) Host.Storage.Write("price.save", System.Text.Encoding.UTF8.GetBytes(file));
        // A second host with the same settings plays the next run, so tables and country have to
        // be set again before a price is read.
        using var later = new Host(Host.Settings);
        MasterData.Initialize();
        Setting.ServerCountryCode = "kr";
        Assert.Equal(price, Price);
    }
}
