/*
 * Checks the texts, the size and the end of the town's small popups. Each test opens a popup
 * through its Sample, acts on it or lets Host step, and reads the named parts of its object.
 */
namespace Zorpa.Tests;

/// <summary>Popups that tell something short.</summary>
public sealed class SmallPopupTests : ScreenTest
{
    [Theory]
    [InlineData(1200, 0, 150_000, "X999 | X99999")]
    [InlineData(0, 5, 0, "X5")]
    [InlineData(1, 2, 3, "X1 | X2 | X3")]
    public void What_was_received_stands_in_a_row(int churros, int coins, int rubies, string seen)
    {
        var message = HomeUIMessage.Sample.Received(churros, coins, rubies);
        var row = message.Object.FindNamed("Rewards")!.Children.Where(part => part.IsActive);
        // A part without a text is a separator and reads as "|". Amounts of 0 leave out their part
        // and its separator, and large ones are capped: 1200 churros show as X999, 150,000 rubies
        // as X99999.
        Assert.Equal(seen, string.Join(' ', row.Select(part => part.Find<Text>()?.Value ?? "|")));
    }

    [Fact]
    public void A_short_message_goes_by_itself_unless_another_one_came()
    {
        var message = HomeUIMessage.Sample.Default();
        Host.Step(100);
        HomeUIMessage.Sample.Reward();
        Host.Step(100);
        // At step 200 only 100 steps have passed since the second message, which started the wait
        // anew. At step 260 it is 160, and the popup is gone.
        Assert.True(message.IsActive);
        Host.Step(60);
        Assert.False(message.IsActive);
    }

    [Fact]
    public void A_new_item_is_named_and_counted_and_its_end_is_heard_once()
    {
        var heard = 0;
        var popup = HomeNewItemPopup.Sample.Package();
        popup.SetCallBack(() => heard++);
        Assert.Equal(("Grand Comeback Bundle", "X3"), (TextOf("Name"), TextOf("Count")));
        popup.OnClickOk();

        // The same popup opens again without a callback. The earlier one must have been dropped,
        // so heard stays at 1 after this closing.
        HomeNewItemPopup.Sample.Default();
        Assert.Equal(("Squeaky Hammer", null), (TextOf("Name"), TextOf("Count")));
        popup.OnClickClose();
        Assert.Equal((1, false), (heard, popup.IsActive));

        string? TextOf(string part) => popup.Object.FindNamed(part)?.Need<Text>().Value;
    }

    [Fact]
    public void The_background_grows_with_the_description_and_shrinks_again()
    {
        var popup = HomeReceiveTimeItemPopup.Sample.Default();
        Host.Step();
        var heights = new List<float>();
        foreach (var text in new[] { "short", string.Concat(Enumerable.Repeat("many words ", 20)), "short" })
        {
            popup.SetDesc(text);
            // The new height is read only after a step, once the layout has followed the text.
            Host.Step();
            heights.Add(popup.Object.FindNamed("Background")!.Area!.Size.Y);
        }
        Assert.Equal((310, 310), (heights[0], heights[2]));
        Assert.True(heights[1] > 400);
    }
}
