/*
 * Presses the stage buttons of the town and checks what follows: one unbroken loading cover, the
 * entry popup, or a reason on the screen and a button that works again. Backend.Answer stands
 * between game and server, where Forward passes a call on and anything else plays a failure. Every
 * test object has a notices file of its own, named in the server's settings, written by Write
 * where a case needs it and deleted by Dispose.
 */
using System.Text;
using PB.Common;
using PB.Stage;
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>From the town's big button to the popup before the next stage, with the server as it ships.</summary>
public sealed class WayToStageTests : RealServerTest
{
    private readonly string _notices;

    /// <summary>
    /// The base constructor's arguments can't read an instance field, so the path is made here and
    /// handed on to both the server's settings and the field. The Guid keeps the files of different
    /// test objects apart.
    /// </summary>
    public WayToStageTests() : this(Path.Combine(Path.GetTempPath(), $"notices-{Guid.NewGuid():N}.json")) { }

    private WayToStageTests(string notices) : base(new ServerSettings { Notices = notices })
    {
        _notices = notices;
        Localizator.PreInit();
        SampleTown.Open(Host);
        SignIn();
        UIManager.OnLoadHome();
    }

    [Fact]
    public void It_lies_under_one_cover_and_leads_back_to_the_town()
    {
        Press<HomeBtnStage>();
        // Remembers that the popup has been open, since the wait ends only when it has been and
        // the loading is over as well.
        var wasOpen = false;
        Assert.True(Host.StepUntil(() =>
        {
            var isOpen = UIManager.IsActivated<HomeEntryPopup>();
            // Checked at each step and not just at the end: a single step with neither popup nor
            // cover fails the test.
            Assert.True(isOpen || LoadingManager.IsServerLoadingShow, "The town can be touched in between.");
            wasOpen |= isOpen;
            return wasOpen && !LoadingManager.IsLoadingActive;
        }));
        Assert.Equal(Stage, StageManager.GetStageNum());
        UIManager.GetUI<HomeEntryPopup>()!.OnClickClose();
        Assert.True(UIManager.IsActivated<HomeBtnStage>() && UIManager.IsActivated<HomeBtnMenu>());
    }

    /// <summary>The first button of all stands in a town that is shut.</summary>
    [Theory]
    [InlineData("content/check", false)]
    [InlineData("stage/balance", false)]
    [InlineData("stage/balance", true)]
    [InlineData("notices", false)]
    [InlineData("maintenance", false)]
    [InlineData("maintenance", true)]
    public void Whatever_stops_it_the_next_press_counts_again(string broken, bool isFirstButton)
    {
        if (isFirstButton)
        {
            // Swaps the usual button for the intro one and shuts off global actions, so that this
            // case starts in the shut town.
            UIManager.CloseUI<HomeBtnStage>();
            UIManager.ShowUI<HomeIntroBtnStage>();
            Home.EnableGlobalAction = false;
        }
        // The word is looked for anywhere in the path, and a call that matches gets a 400. For
        // "maintenance" the notices file also gets an entry of that type.
        Backend.Answer = call => call.Path.Contains(broken) ? new Answer(400) : Forward(call);
        if (broken == "maintenance") Write("""{ "notices": [{ "type": "MAINTENANCE", "title": "a" }] }""");
        Press();
        Wait(2);
        Assert.False(UIManager.IsActivated<HomeEntryPopup>() || LoadingManager.IsLoadingActive);
        Assert.True(UIManager.GetLastDlg().Exists() || Host.Scenes.Find<MessageDialogue>().Exists(), "Nobody says why.");

        // Which of the two kinds was shown depends on the case, so both are closed. The server
        // then answers normally, and "{}" takes the maintenance notice away.
        Dialogue.Close<ImagePopup>();
        Dialogue.Close<MessageDialogue>();
        Backend.Answer = Forward;
        Write("{}");
        Press();
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeEntryPopup>), string.Join('\n', Logged));
        // Closing the popup has to free the button just as a failure does, hence a third press.
        UIManager.GetUI<HomeEntryPopup>()!.OnClickClose();
        Wait(1);
        Press();
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeEntryPopup>), "Who closes the popup can't open it again.");

        void Press()
        {
            if (isFirstButton) Press<HomeIntroBtnStage>();
            else Press<HomeBtnStage>();
        }
    }

    [Fact]
    public void A_lost_connection_leads_to_the_title_and_leaves_no_cover()
    {
        // Null is no answer at all, unlike the 400 in the test above, which is an answer that
        // refuses.
        Backend.Answer = call => call.Path.Contains("balance") ? null : Forward(call);
        Press<HomeBtnStage>();
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>() is { Object.IsActiveInTree: true }));
        Host.Step();
        Assert.False(LoadingManager.IsLoadingActive);
    }

    [Fact]
    public void Who_has_won_all_stages_hears_that_challenges_rest()
    {
        // With the highest stage number as the player's best, no ordinary stage is left to enter.
        AppDirector.Player!.MaxStageNo = Config.CONFIG_MAX_STAGE_NUMBER;
        UIManager.ShowUI<HomeBtnStage>();
        Host.Tap(UIManager.GetUI<HomeBtnStage>()!.Object.FindNamed("Challenge")!);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>() is { Object.IsActiveInTree: true }));
        Host.Step();
        Assert.Equal((Localizator.ToLocalString("#ui_krelo_off"), true, false), (Read<ImagePopup>(), Home.EnableGlobalAction, LoadingManager.IsLoadingActive));
    }

    [Theory]
    [InlineData(0, "#ui_challenge_msg_allclear")]
    [InlineData(2606, "#ui_challenge_msg_off")]
    [InlineData(2610, "")]
    public void Challenges_open_or_say_why_not(int refusal, string said)
    {
        AppDirector.Player!.MaxStageNo = Config.CONFIG_MAX_STAGE_NUMBER;
        // This switch is what sets the test apart from the one above, where the entry is left
        // alone and the player reads "#ui_krelo_off". Single throws if the entry is missing or
        // there twice.
        EventManager.EventInfo!.GameConfig.Entry.Single(entry => entry.Key == "EXTRA_STAGE_ON_OFF").Value = "1";
        // Only the call for extra stages is replaced. Refusal 0 gives a 200 with an empty
        // response, which reads as all clear. 2606 gives a 206 with that code and the "off"
        // message, while 2610 is a 206 too but opens the alert.
        Backend.Answer = call => !call.Path.Contains("extrastage") ? Forward(call)
            : refusal == 0 ? new Answer(200, new PBExtraStageResponse())
            : new Answer(206, new PBValidationResponse { ErrorCode = refusal });
        UIManager.ShowUI<HomeBtnStage>()!.OnClickExtraEntryButton();
        Wait(1);
        Assert.Equal((said == "", true, false), (UIManager.IsActivated<HomeNewStageAlert>(), Home.EnableGlobalAction, LoadingManager.IsLoadingActive));
        if (said != "") Assert.Equal(Localizator.ToLocalString(said), Read<ImagePopup>());
    }

    public override void Dispose()
    {
        // The base class is torn down before the file its settings name is deleted. File.Delete
        // doesn't mind a missing file, so tests that wrote no notices pass here too.
        base.Dispose();
        File.Delete(_notices);
    }

    /// <summary>
    /// Folder gets the temp path and the bare file name, which together give the path in the
    /// server's settings again.
    /// </summary>
    private void Write(string notices) => new Folder(Path.GetTempPath()).Write(Path.GetFileName(_notices), Encoding.UTF8.GetBytes(notices));

    private void Press<T>() where T : BaseUI => Host.Tap(UIManager.GetUI<T>()!.Object.FindNamed("Stage")!);
}
