/*
 * Plays through the gacha screen and its popup of odds on sample data. The constructor opens the
 * town; a test then shows a sample, taps or drags, and steps the Host until the pages rest. Seen
 * boils the page dots and arrows down to one short text, and Words does the same for the texts
 * below an object, so that most checks are plain comparisons.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>The screen from which visitors are called, and the odds that it tells.</summary>
public sealed class GachaScreenTests : TownTest
{
    public GachaScreenTests()
    {
        Open();
        Host.Step();
    }

    private static HomeGacha Screen => UIManager.GetUI<HomeGacha>()!;

    [Fact]
    public void A_finger_or_an_arrow_turns_the_pages_and_nothing_else_listens_until_they_rest()
    {
        HomeGacha.Sample.Default();
        Host.Step(5);
        Assert.Equal("1 of 2: next", Seen());
        Assert.False(LoadingManager.IsServerLoadingShow);

        var middle = Host.Display.Size / 2;
        Host.Drag(middle, middle - new Vector2(200, 0), 0.1f);
        // While the page is still moving, global actions are off and closing has no effect. Both
        // need the steps below before they work again.
        Assert.False(Home.EnableGlobalAction);
        Screen.OnClickClose();
        Assert.True(Screen.IsActive);
        Host.Step(60);
        Assert.Equal(("2 of 2: previous", true), (Seen(), Home.EnableGlobalAction));

        Host.Tap(Find("Previous"));
        Host.Step(60);
        Assert.Equal("1 of 2: next", Seen());
        // With a single page there is nothing to turn to, so the arrows and the whole row of dots
        // are hidden.
        HomeGacha.Sample.Alone();
        Assert.Equal(("", false), (Seen(), Find("PageRoot").IsActive));
    }

    [Fact]
    public void A_page_keeps_its_place_while_its_web_server_is_silent_and_the_way_out_is_open()
    {
        HomeGacha.Sample.Ending();
        Host.Step(5);
        // An alpha other than 0 means the picture's place is visibly filled even though nothing
        // has arrived.
        Assert.NotEqual(0, Find("Picture").Need<Image>().Tint.A);
        Host.Tap(Find("Close"));
        Assert.False(Screen.IsActive);
    }

    /// <summary>The town is seen again as it was.</summary>
    [Theory]
    [InlineData(1303, false)]
    [InlineData(1306, false)]
    [InlineData(1808, true)]
    [InlineData(512, true)]
    public void When_nobody_can_come_the_player_hears_why_and_can_go_on(long code, bool staysOpen)
    {
        HomeGacha.Sample.Default();
        CharacterManager.ObtainCharacter("pesko_basic");
        CharacterManager.StopGachaScroll();
        // Put off by hand, so that the check below shows that the failure itself gives it back.
        Home.EnableGlobalAction = false;

        CharacterManager.OnGachaFail(code);
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        // Either the screen stays or HomeCharacter takes its place, depending on the code.
        Assert.Equal((true, staysOpen, !staysOpen), (Home.EnableGlobalAction, Screen.IsActive, Host.Scenes.Find<HomeCharacter>().Exists()));
        if (!staysOpen) return;
        // For the codes that leave the screen open, its pages must turn again, which shows that
        // the stopped scroll was released.
        Host.Step(5);
        Host.Tap(Find("Next"));
        Host.Step(60);
        Assert.Equal("2 of 2: previous", Seen());
    }

    [Fact]
    public void The_odds_of_all_are_told_the_best_first()
    {
        HomeGachaDesc.Sample.Default();
        Host.Step();
        var popup = UIManager.GetUI<HomeGachaDesc>()!.Object;
        Assert.Equal("82.00% 15.00% 3.00%", Words(popup.FindNamed("Grades")!));
        var rows = popup.FindNamed("Friends")!.Children.Where(row => row.IsActive).Select(Words).ToList();
        // The first row holds the column titles, and 16 friends follow.
        Assert.Equal(1 + 16, rows.Count);
        Assert.Equal(["Friend Grade Chance", "Wizard Ozzi SS 1.50%", "Festival Gavri SS 1.50%", "Picnic Wenri S 2.50%"], rows[..4]);
        Assert.Equal(["Grade Present", "A Coins X500", "S Rubies X5", "SS Rubies X15"],
            popup.FindNamed("Presents")!.Children.Where(row => row.IsActive).Select(Words));
    }

    /// <summary>
    /// Hidden objects are found too, so that a test can ask whether they are active.
    /// </summary>
    private static SceneObject Find(string name) => Screen.Object.FindNamed(name, withInactive: true)!;

    private static string Words(SceneObject thing) => string.Join(' ', thing.FindAll<Text>().Select(text => text.Value));

    /// <summary>The marked page, and the ways that lead on from it.</summary>
    private static string Seen()
    {
        // Gives for example "1 of 2: next". With fewer than two dots only the arrows are told, and
        // "0 of 2" would mean that no dot is marked.
        var pages = Find("PageRoot").Children.Where(dot => dot.IsActive).ToList();
        var ways = string.Join(' ', new[] { "Previous", "Next" }.Where(way => Find(way).IsActive)).ToLowerInvariant();
        return pages.Count < 2 ? ways : $"{pages.FindIndex(dot => dot.FindNamed("on").Exists()) + 1} of {pages.Count}: {ways}";
    }
}
