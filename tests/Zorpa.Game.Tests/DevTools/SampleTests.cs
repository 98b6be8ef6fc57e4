/*
 * Opens screens outside their usual course, through Samples.Show or a sample of their own, and
 * looks at their texts and components. One test clicks through the whole shelf of samples; the
 * others check that a sample can be repeated, that it shows its own data and that names lead to
 * the right screen.
 */
namespace Zorpa.Tests;

/// <summary>Screens that are looked at alone.</summary>
public sealed class SampleTests : GameTest
{
    [Fact]
    public void Every_sample_of_every_screen_opens_with_its_words_and_without_a_complaint()
    {
        Samples.Show(Host, "showroom/screens");
        Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited));
        var shelf = Host.Scenes.Find<SampleShelf>()!.Object.Parent!.FindAll<Button>();
        // Guards the loop: with an empty shelf it would pass without having opened anything.
        Assert.True(shelf.Count > 100);
        foreach (var button in shelf)
        {
            button.Click();
            Host.Step(20);
            // A visible text that begins with # is a key for which no words were found.
            var keys = Host.Scenes.FindAll<Text>().Where(text => text.Object.IsActiveInTree && text.Value.StartsWith('#'));
            // Checked after each click, so that the message can name the sample at fault.
            Assert.Empty(Logged.Concat(keys.Select(text => text.Value)).Select(fault => $"{button.Object.Find<Text>()!.Value}: {fault}"));
        }
    }

    [Fact]
    public void A_sample_opened_again_looks_the_same()
    {
        Enter("AfterStage");
        Assert.Equal(Look(), Look());

        // Opens the sample anew and joins its words after 60 steps, so both looks are taken at the
        // same age.
        string Look()
        {
            var result = StageClearPopup.Sample.Hard();
            Host.Step(60);
            return string.Join(' ', result.Object.FindAll<Text>().Select(text => text.Value));
        }
    }

    /// <summary>The stage behind has a bar, too.</summary>
    [Fact]
    public void A_bar_of_items_shows_what_its_sample_gives() =>
        Assert.Equal(3, Samples.Show(Host, "Ingame_UI_Item").Thing!.FindAll<Item>().Count);

    /// <summary>
    /// A name may carry a folder, differ in case or pick one sample after a colon.
    /// </summary>
    [Theory]
    [InlineData("Ingame_P_Continue:Sale", "ContinuePopup")]
    [InlineData("ingame_p_gavriovencontinue", "InGameGavriOvenContinue")]
    [InlineData("ui/Home_P_Friends", "HomeFriends")]
    [InlineData("Image Popup:Happy", "ImagePopup")]
    public void A_screen_is_opened_by_its_name(string name, string type)
    {
        var screen = Samples.Show(Host, name).Thing!;
        // A screen is either a BaseUI or a BaseDialogue; the one that is found gives the type.
        Assert.Equal(type, ((Component?)screen.Get<BaseUI>() ?? screen.Get<BaseDialogue>())!.GetType().Name);
        Assert.NotNull(screen.FindAbove<UICanvas>());
    }
}
