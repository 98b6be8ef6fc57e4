/*
 * Checks which part of the canvas a screen and its parts take up on displays with notches, and
 * that texts are translated when a screen is made. Notches sets the display and its safe area and
 * then loads the intro, so it has to come before a screen is shown. The results are read as
 * anchors, which are shares of the parent's size, with 0 at the bottom and 1 at the top.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>How a screen finds its place on the canvas.</summary>
public sealed class SafeAreaTests : ScreenTest
{
    [Theory]
    [InlineData("", 0, 0, 1, 1)]
    [InlineData("isSafeArea='true'", 0, 0.0455f, 1, 0.9545f)]
    [InlineData("isSafeArea='true' isSafeAreaOnlyTop='true'", 0, 0, 1, 0.9545f)]
    public void A_screen_keeps_clear_of_notches_as_it_says(string settings, float left, float bottom, float right, float top)
    {
        // The safe area runs from 100 to 2100 of 2200, which gives the anchors 0.0455 and 0.9545.
        Notches(2200, 100, 2100);
        Template<FirstScreen>(settings);
        var screen = UIManager.ShowUI<FirstScreen>()!.Object;
        AssertAnchors(screen, left, bottom, right, top);
        Assert.Equal((screen.Parent!.Area!.Size * new Vector2(1, top - bottom)).Y, screen.Area!.Size.Y, 0);
    }

    /// <summary>
    /// The expected top of the part that heeds only the top is given on its own: on the taller
    /// display it reaches 1, although the safe area ends at 2166 of 2280, or 0.95.
    /// </summary>
    [Theory]
    [InlineData(2200, 100, 2100, 0.9545f)]
    [InlineData(2280, 0, 2166, 1)]
    public void Parts_keep_clear_or_cover_everything_on_their_own(int height, int from, int until, float top)
    {
        Notches(height, from, until);
        Template<FirstScreen>(content: """
            <object name="Single" rect="stretch"><SingleSafeArea/></object>
            <object name="Top" rect="stretch"><SafetyAreaResizer isSafeAreaOnlyTop="true"/></object>
            <object name="Full" rect="stretch">
              <SafetyAreaResizer isSafeArea="true"/>
              <object name="Background" rect="stretch"><IgnoreSafeArea/></object>
            </object>
            """);
        var screen = UIManager.ShowUI<FirstScreen>()!.Object;
        var (low, high, safe) = ((float)from / height, (float)until / height, until - from);
        AssertAnchors(screen.At("Single")!, 0, low, 1, high);
        AssertAnchors(screen.At("Full")!, 0, low, 1, high);
        AssertAnchors(screen.At("Top")!, 0, 0, 1, top);
        // Background is measured against Full, which is only as high as the safe area. To reach
        // beyond it the anchors leave the range from 0 to 1: with 2200, 100 and 2100 they are
        // -0.05 and 1.1.
        AssertAnchors(screen.At("Full/Background")!, 0, -(float)from / safe, 1, (float)height / safe);
    }

    [Fact]
    public void Texts_of_a_screen_are_put_into_the_players_language_when_it_is_made()
    {
        Localizator.PreInit();
        UIManager.OnLoadIntro();
        Template<FirstScreen>(content: """
            <object name="Key" active="false"><Text text=" #warning_server_connect_fail "/></object>
            <object name="Plain"><Text text="OK!"/></object>
            """);
        var screen = UIManager.ShowUI<FirstScreen>()!.Object;
        // The key is found despite the spaces around it and although its object is inactive; a
        // text without the leading sign stays as written.
        Assert.Equal(Localizator.ToLocalString("#warning_server_connect_fail"), screen.At("Key")!.Need<Text>().Value);
        Assert.Equal("OK!", screen.At("Plain")!.Need<Text>().Value);
    }

    private void Notches(int height, int from, int until)
    {
        Host.Display.Resize(new Vector2(1080, height));
        Host.Display.SafeArea = new Bounds(new Vector2(0, from), new Vector2(1080, until));
        UIManager.OnLoadIntro();
    }

    private static void AssertAnchors(SceneObject thing, float left, float bottom, float right, float top)
    {
        var area = thing.Area!;
        Assert.Equal((left, right), (area.AnchorMin.X, area.AnchorMax.X));
        // Shares such as 100 / 2200 do not come out even, so heights are compared to three
        // decimals.
        Assert.Equal(bottom, area.AnchorMin.Y, 3);
        Assert.Equal(top, area.AnchorMax.Y, 3);
    }
}
