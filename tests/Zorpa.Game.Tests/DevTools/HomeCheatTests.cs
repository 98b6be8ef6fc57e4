/*
 * Types a word into the cheat screen of the home scene, presses Ok and compares which of the two,
 * the cheat screen and the top bar, is active afterwards.
 */
namespace Zorpa.Tests;

public sealed class HomeCheatTests : GameTest
{
    [Theory]
    [InlineData("all", false, false)]
    [InlineData("Reset", false, false)]
    [InlineData("key", false, true)]
    [InlineData("keys", true, false)]
    public void A_command_closes_the_screen_and_another_word_stays(string command, bool isOpen, bool isBarOpen)
    {
        Enter(Scene.HOME_SCENE);
        var screen = SampleGame.Show<HomeCheat>();
        screen.Object.Find<InputField>()!.Value = command;
        screen.Object.FindNamed("Ok")!.Need<Button>().Click();
        Assert.Equal((isOpen, isBarOpen), (screen.IsActive, UIManager.IsActivated<HomeTopBar>()));
        // Shown again, the screen must have an empty field, even after "keys", which left it open.
        Assert.Equal("", SampleGame.Show<HomeCheat>().Object.Find<InputField>()!.Value);
    }
}
