/*
 * Plays absences, refreshed logins, signing out and a lost server, and checks where the player
 * stands afterwards and what is left. The constructor signs in, enters the home scene and then
 * forgets the calls made so far, so tests can compare the server's calls from zero. LeaveFor plays
 * a whole absence, and Fail plants a failure of the platform in a stored file before the step that
 * should meet it. The game reacts over several steps, so most results are awaited with
 * Host.StepUntil or Wait before they are compared.
 */
using System.Text;

namespace Zorpa.Tests;

/// <summary>The player leaves the game, comes back, and signs out.</summary>
public sealed class AppDirectorTests : RealServerTest
{
    public AppDirectorTests()
    {
        AppDirector.Begin();
        SignIn();
        Enter(Scene.HOME_SCENE);
        Backend.Forget();
    }

    /// <summary>
    /// The minutes lie on both sides of thirty: 29 keeps the player in the game, 31 leads to the
    /// title. The last row shows that a 500 from /api/churros doesn't hold up that way.
    /// </summary>
    [Theory]
    [InlineData(29, 200, false)]
    [InlineData(31, 200, true)]
    [InlineData(31, 500, true)]
    public void Who_was_away_for_half_an_hour_begins_at_the_title(int minutes, int status, bool isAtTitle)
    {
        Backend.Answer = call => call.Path == "/api/churros" ? new Answer(status) : Forward(call);
        // The first absence is over and doesn't count.
        LeaveFor(20);
        // If absences were added up, 20 and 29 would make 49 minutes and the first row would
        // wrongly reach the title.
        LeaveFor(minutes);
        // StepUntil tells whether the title came within five seconds, so the row with false runs
        // that whole time without seeing it.
        Assert.Equal(isAtTitle, Host.StepUntil(() => SceneManager.IsOstrelScene, 5 * Clock.StepsPerSecond));
    }

    /// <summary>The way to the title closes what leads home when the player closes it.</summary>
    [Fact]
    public void Who_was_away_while_a_feat_was_told_begins_there_too()
    {
        Enter(Scene.GAME_SCENE);
        SampleStage.Choose();
        SampleFeats.Begin(SampleFeats.Feats, 19, 290);
        UserAchievement.UpdateClearAchievement([SampleFeats.Record(SampleFeats.Feats, 20, 362)]);
        UIManager.ShowUI<InGameTopBg>();
        UIManager.ShowUI<StageClearPopup>()!.OnClickTown();
        // Makes sure the popup is open before the player leaves; without it the test could pass
        // and miss its own case.
        Assert.True(UIManager.IsActivated<AchievementClearPopup>());
        LeaveFor(31);
        Assert.True(Host.StepUntil(
            () => SceneManager.IsOstrelScene && SceneManager.State == SceneManager.SceneLoadingState.END, 20 * Clock.StepsPerSecond));
    }

    /// <summary>A preview is a scene of its own, and goes with the one below it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_was_away_while_a_visitor_showed_its_skill_comes_home_again(bool isInStage)
    {
        SceneManager.LoadOstrelScene();
        ComeIn(until: () => IsAtHome);
        if (isInStage) BeginStage();
        // Outside a stage this holds at once; inside one it waits until the stage awaits a shot,
        // so that the preview opens over a running stage.
        Assert.True(Host.StepUntil(() => !isInStage || Shot.IsAwaited));
        Assert.True(SkillPreviewGame.Open("pesko_basic"));
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<SkillPreviewGame>().Exists()));
        Host.Step(300);
        LeaveFor(45);
        Assert.True(Host.StepUntil(() => SceneManager.IsOstrelScene));
        // Coming in a second time proves that neither the preview nor the scene below it left
        // something behind that blocks the way home.
        ComeIn(until: () => IsAtHome);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Who_comes_back_from_the_till_goes_on_there()
    {
        AppDirector.IsBillingBusy = true;
        LeaveFor(31);
        Wait();
        // The same 31 minutes lead to the title elsewhere; here the player is still at home and no
        // call has gone out.
        Assert.Equal((true, 0), (SceneManager.IsHomeScene, Backend.Calls.Count));
    }

    [Theory]
    [InlineData(false, 0, "")]
    [InlineData(true, 0, "/platform/refresh, /api/authorize")]
    [InlineData(true, -544, "")]
    public void Only_a_social_login_is_refreshed(bool isSocial, int failure, string expected)
    {
        if (isSocial) SignInWithMessenger();
        if (failure != 0) Fail("AuthManager.refresh", failure);
        Host.ChangeFocus(true);
        // Focus is gained twice, yet the expected list holds one refresh and one authorize, so the
        // second gain must not begin another round.
        Host.ChangeFocus(true);
        Wait();
        Assert.Equal(expected, string.Join(", ", Backend.Paths));
        // The failed refresh goes on from here: it sent nothing to the server, and its message has
        // to lead to the title.
        if (failure == 0) return;

        Host.Tap(Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => SceneManager.IsOstrelScene), "The message leads nowhere.");
    }

    [Fact]
    public void Signing_out_leaves_what_belongs_to_the_device()
    {
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_SPLASH);
        ResourceHelper.SetResourceCheckSumPref("bundles/a", 7);
        Setting.IsBGMEnable = false;
        Host.Preferences.Set("rav", 5);
        Host.Preferences.Set("HOME_NEW_MESSAGE", 1);
        RewardStorage.AddMigrationReward("ruby", 10);
        RewardStorage.AddReward("coin", 10);
        UIManager.GenerateManager();
        UIManager.EnqueueEventPopup<BaseUI>();

        AppDirector.LogoutAccount();
        Assert.Equal((7u, 5), (ResourceHelper.GetResourceChecksumPref("bundles/a"), Host.Preferences.Number("rav")));
        Assert.Equal((true, false), (Host.Preferences.Has("PREF_KEY_SPLASH"), Host.Preferences.Has("HOME_NEW_MESSAGE")));
        // Turns the value in memory round first, so that false after Load can come from nowhere
        // but the stored setting.
        Setting.IsBGMEnable = true;
        Setting.Load();
        Assert.False(Setting.IsBGMEnable);
        Assert.Equal((false, "", 0), (Server.IsLoginSuccess, OstrelManager.AccessToken, Host.Reminders.Planned.Count));

        // Login, token and reminders were gone right after LogoutAccount; the player and the
        // rewards are compared once the title is there and one more step has run.
        Assert.True(Host.StepUntil(() => SceneManager.IsOstrelScene));
        Host.Step();
        Assert.Equal((null, ""), (AppDirector.Player, User.UID));
        // The coin is dropped with the account, while the migration reward outlives it.
        Assert.Equal((0, 1), (RewardStorage.Reward.Count, RewardStorage.MigrationRewardInfo.Count));
    }

    [Fact]
    public void A_lost_server_is_found_again()
    {
        // Null stands for no answer at all, unlike an Answer with an error status.
        Backend.Answer = _ => null;
        Server.RequestQuietly<PB.Common.PBSuccessResponse>(ServerAPI.BAN, null);
        Wait();
        Assert.False(AppDirector.CheckNetworkState());
        Wait();
        Assert.False(Server.IsReachable);
        Backend.Answer = Forward;
        Wait(2);
        Assert.True(AppDirector.CheckNetworkState());
    }

    /// <summary>
    /// Time passes between Pause and Resume, so it counts as absence; the ten steps at the end let
    /// the game begin to react.
    /// </summary>
    private void LeaveFor(int minutes)
    {
        Host.ChangeFocus(false);
        Host.Pause();
        Pass(TimeSpan.FromMinutes(minutes));
        Host.Resume();
        Host.ChangeFocus(true);
        Host.Step(10);
    }

    /// <summary>
    /// For "AuthManager.refresh" and -544 this writes { "failures": { "AuthManager.refresh": -544 }
    /// }; with two dollar signs, single braces are text and double ones insert a value.
    /// </summary>
    private void Fail(string call, int code) =>
        Host.Storage.Write("platform.json", Encoding.UTF8.GetBytes($$"""{ "failures": { "{{call}}": {{code}} } }"""));
}
