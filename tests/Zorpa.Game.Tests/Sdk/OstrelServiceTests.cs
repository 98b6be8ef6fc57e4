/*
 * Checks that errors, events and purchases end up in the right journals. The tests act through the
 * static services and then call Read, which ends the host before it opens a journal, so whatever
 * is to be sent must be sent before the first Read.
 */
using System.Globalization;

namespace Zorpa.Tests;

public sealed class OstrelServiceTests : LocalServerTest
{
    public OstrelServiceTests()
    {
        AppDirector.Begin();
        StartPlatform();
    }

    [Fact]
    public void Every_error_is_told_once_to_developers_and_once_to_those_who_look_after_the_game()
    {
        OstrelService.VulmError("first", "CODE", "here");
        Host.Log.Error(null, new InvalidOperationException("second"));
        Host.Log.Warning(null, "no error");
        // This handler reports an error of its own while another is being written. Its check for
        // "loop" keeps it from answering itself, so "third" brings exactly one "loop" after it.
        Host.Log.Written += (_, text) =>
        {
            if (!text.Contains("loop")) OstrelService.VulmError("loop", "", "");
        };
        Host.Log.Error(null, "third");
        Assert.Equal(["CODE first here", "System.InvalidOperationException: second", "no error", "third", "loop"], Logged);
        // The warning is in Logged but not in the journal. The slice cuts off the 12 characters of
        // level and name that begin an error's line.
        Assert.Equal(
            ["CODE\tfirst\there", "\tSystem.InvalidOperationException: second\t", "\tthird\t", "\tloop\t"],
            Read("game").Select(line => line["Error\tZORPA\t".Length..]));
    }

    [Fact]
    public void First_steps_are_counted_once_and_others_each_time()
    {
        for (var i = 0; i < 2; i++)
        {
            OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_SPLASH);
            OstrelService.Brenix_SendSequentialEvent(OstrelService.BRENIX_SEQUENTIAL_EVENT_ENTER_2ND_ZONE);
        }
        // Once the time is gone, field 0 is the kind of event and field 1 its name.
        Assert.Equal(["SPLASH", "ENTER_2ND_ZONE", "ENTER_2ND_ZONE"], Read("analytics").Select(line => line.Split('\t')[1]));
    }

    [Theory]
    [InlineData("1.99", "1.99")]
    [InlineData("1,99", "0")]
    [InlineData("free", "0")]
    public void A_purchase_brings_its_price_in_any_language(string price, string revenue)
    {
        var usual = CultureInfo.CurrentCulture;
        // Read the German way, "1.99" would be 199 and "1,99" would be 1.99. The price must be
        // read alike in any culture, and text that doesn't fit counts as 0.
        var german = (CultureInfo)usual.Clone();
        (german.NumberFormat.NumberDecimalSeparator, german.NumberFormat.NumberGroupSeparator) = (",", ".");
        CultureInfo.CurrentCulture = german;
        var product = new OstrelBillingProductInfo("ruby", "USD", price, $"${price}", "US");
        AdjustService.SendPurchaceEvent(product);
        TuneService.Instance.PurchaseEventMesure(product);
        CultureInfo.CurrentCulture = usual;
        Assert.Equal([$"EVENT_PURCHASE\t{revenue}\tUSD", "session", $"purchase\t{revenue}\tUSD"], [.. Read("adjust"), .. Read("tune")]);
    }

    /// <summary>What a journal holds at the end of the game, without its times.</summary>
    private IEnumerable<string> Read(string journal)
    {
        // Dispose runs at the call, not when the lines are enumerated. The purchase test comes
        // here twice, so a second Dispose must do no harm.
        Host.Dispose();
        return File.ReadLines(Host.Storage.Find($"logs/{journal}.log")).Select(line => line.Split('\t', 2)[1]);
    }
}
