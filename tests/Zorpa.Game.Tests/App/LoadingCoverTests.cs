/*
 * Checks the covers that lie over the screen while the game waits for the server or for a scene:
 * when they block touches, when they become visible and when they leave. Touched and Strength
 * measure the two things that differ, since a cover may catch fingers long before it can be seen.
 * The last test reads the option table that is handed along with a loading.
 */
using static Zorpa.LoadingManager;

namespace Zorpa.Tests;

public sealed class LoadingCoverTests : ScreenTest
{
    public LoadingCoverTests() => UIManager.GenerateManager();

    /// <summary>
    /// Each reading taps the middle of the screen and gives the object that was hit, or null if the
    /// tap went through.
    /// </summary>
    private SceneObject? Touched => Host.Tap(Host.Display.Size / 2);

    private float Strength => Canvas(UICanvasType.PAUSE).Find<WaitingServerResponseLoading>(withInactive: true)!.Object.Need<Group>().Alpha;

    [Fact]
    public void A_fast_answer_shows_no_cover_but_nothing_can_be_touched_meanwhile()
    {
        Assert.Null(Touched);
        ShowServerConnectEffect();
        // Shown twice but hidden once below: plain calls are not counted, unlike the holds of
        // HoldServerConnectEffect.
        ShowServerConnectEffect();
        Assert.NotNull(Touched);
        Host.Step(10);
        Assert.Equal((0, true, true), (Strength, IsServerLoadingShow, IsLoadingActive));
        HideServerConnectEffect();
        Assert.Equal((false, false, ""), (IsServerLoadingShow, IsLoadingActive, Open(UICanvasType.PAUSE)));
        Assert.Null(Touched);
    }

    [Fact]
    public void The_cover_of_slow_answers_doesn_t_flicker_between_two_requests()
    {
        ShowServerConnectEffect();
        Host.Step(60);
        Assert.Equal(1, Strength);
        HideServerConnectEffect();
        Assert.Null(Touched);
        ShowServerConnectEffect();
        Host.Step();
        // One step after its return the cover is at least 0.7 strong; had it begun again from
        // zero, the player would see it flicker.
        Assert.InRange(Strength, 0.7f, 1);

        HideServerConnectEffect();
        Host.Step(30);
        Assert.Equal("", Open(UICanvasType.PAUSE));
    }

    [Fact]
    public void Who_sends_several_requests_holds_the_cover_over_all_of_them()
    {
        var requests = HoldServerConnectEffect();
        HoldServerConnectEffect().Dispose();
        HideServerConnectEffect();
        // The inner hold is gone and a plain hide was called, but the outer hold still keeps the
        // cover up.
        Assert.True(IsServerLoadingShow);
        requests.Dispose();
        Assert.False(IsServerLoadingShow);
    }

    [Fact]
    public void A_cover_that_made_way_for_a_message_hides_the_screen_again_the_next_time()
    {
        var covers = LoadingManager.Instance;
        covers.Init(LoadingFlag.DEFAULT, null);
        covers.UncoverLoadingImageOnly(LoadingFlag.DEFAULT);
        Assert.NotNull(Touched);
        // The picture has made way, so the screen is visible, but the loading goes on and still
        // catches touches.
        Assert.Equal((true, false), (IsLoadingActive, IsScreenHidden));
        covers.Uncover(LoadingFlag.DEFAULT);
        covers.Cover(LoadingFlag.DEFAULT);
        Assert.True(IsScreenHidden);
    }

    [Fact]
    public void Only_who_waits_longer_gets_something_to_read_and_then_something_else()
    {
        MasterData.InitializeLoading();
        var covers = LoadingManager.Instance;
        covers.Init(LoadingFlag.DEFAULT, null);
        // The second round shows that the delay and the change of tips begin afresh with each
        // cover.
        for (var times = 0; times < 2; times++)
        {
            covers.Cover(LoadingFlag.DEFAULT);
            var tips = Canvas(UICanvasType.PAUSE).Find<HelpLoading>()!.Object;
            // Nothing can be read after 80 steps; after 120 there is a title, and four seconds
            // later another one.
            Host.Step(80);
            Assert.False(tips.FindNamed("Panel", withInactive: true)!.IsActive);
            Host.Step(40);
            var first = tips.FindNamed("Title")!.Need<Text>().Value;
            Host.Step(4 * Clock.StepsPerSecond);
            Assert.NotEqual(first, tips.FindNamed("Title")!.Need<Text>().Value);
            covers.Uncover(LoadingFlag.DEFAULT);
        }
    }

    [Fact]
    public void Options_are_read_by_name_and_type()
    {
        var options = Table("openUI", PrepareUIState.CHALLENGE, "openUIEventNo", 7)!;
        Assert.Equal((PrepareUIState.CHALLENGE, 7), (options.GetValue<PrepareUIState>("openUI"), options.GetValue<int>("openUIEventNo")));
        // A value of the wrong type counts as missing: null for a string, and 0 for an int that
        // isn't there.
        Assert.Null(options.GetValue<string>("openUIEventNo"));
        Assert.Equal(0, options.GetValue<int>("openUIItemCount"));
        Assert.Null(Table("openUI"));
    }
}
