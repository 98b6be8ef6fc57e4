/*
 * Checks settings that templates carry about their screens: which come with the town and in what
 * order, how they answer the back key, and whether snapshots include them. The constructor loads
 * the intro and enters the home scene, and tests that change templates do so before the screens
 * are made. Open lists what is active on a canvas from bottom to top.
 */
namespace Zorpa.Tests;

/// <summary>What templates say about how their screens get along with the rest of the game.</summary>
public sealed class ScreenMannerTests : ScreenTest
{
    public ScreenMannerTests()
    {
        UIManager.OnLoadIntro();
        Enter("HomeScene");
    }

    [Fact]
    public void The_town_begins_with_its_screens_in_their_order()
    {
        UIManager.OnLoadHome();
        Assert.Equal("home_btnmenu home_btnstage Home_SideButtons Home_BtnHeart", Open(UICanvasType.UI_Buttom));
        Assert.Equal(("", "home_topbar"), (Open(UICanvasType.UI), Open(UICanvasType.ON_UI)));
        // These two are made ahead of time but are not open, as the lists above show.
        Assert.True(UIManager.GetUI<HomeCharacterList>().Exists() && UIManager.GetUI<HomeSettingPopup>().Exists());
    }

    [Fact]
    public void A_download_brings_the_town_another_screen_and_takes_one_away()
    {
        Template("Snow", "<BaseUI canvas='UI_Buttom' comesWith='Home' order='3'/>");
        Template("Sledge", "<BaseUI canvas='UI_Buttom' comesWith='Home'/>");
        Template("Home_BtnHeart", "<HomeHeartButton canvas='UI_Buttom'/>");
        UIManager.OnLoadHome();
        // Order 3 puts Snow between the town's own screens, and Sledge without an order comes
        // last. The heart button is left out because its new template no longer says that it comes
        // with Home.
        Assert.Equal("home_btnmenu home_btnstage Snow Home_SideButtons Sledge", Open(UICanvasType.UI_Buttom));
    }

    [Fact]
    public void The_back_key_takes_screens_from_the_top_except_for_those_that_go_first_or_stay()
    {
        Template<GoneScreen>("backKey='DoesNothing'");
        Template<FirstScreen>("closesBefore='SecondScreen'");
        Template<SecondScreen>();
        Template<ThirdScreen>();
        Template<DerivedScreen>("backKey='PassesBy'");
        UIManager.ShowUI<GoneScreen>();
        UIManager.ShowUI<FirstScreen>();
        UIManager.ShowUI<SecondScreen>();
        UIManager.ShowUI<ThirdScreen>();
        UIManager.ShowUI<DerivedScreen>();

        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            Host.Step(31);
            Host.PressBack();
            seen.Add(Open(UICanvasType.UI));
        }
        // Derived is passed by each time, so Third goes first. First goes before Second although
        // it lies below it, because its template says so. Then Gone takes the key and does
        // nothing, so the last press changes nothing and opens no dialogue either.
        Assert.Equal(["Gone First Second Derived", "Gone Second Derived", "Gone Derived", "Gone Derived"], seen);
        Assert.Null(Read<BaseDialogue>());
    }

    [Fact]
    public void What_comes_and_goes_by_itself_is_not_brought_back()
    {
        Template<FirstScreen>("staysOutOfSnapshots='true'");
        Template<SecondScreen>();
        UIManager.ShowUI<FirstScreen>();
        UIManager.ShowUI<SecondScreen>();
        UIManager.PushState();
        UIManager.PopState();
        // First was open when the snapshot was taken but is not part of it, so bringing the
        // snapshot back leaves it closed.
        Assert.Equal("Second", Open(UICanvasType.UI));
    }
}
