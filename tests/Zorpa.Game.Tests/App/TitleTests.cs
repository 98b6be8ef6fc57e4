/*
 * Walks from the title scene through the download scene to home, with a server, film or platform
 * that behaves as each test wants. Most tests set up the trouble first, load the title scene and
 * let ComeIn step on until a condition holds. Where no tap may be needed, Host.StepUntil waits
 * instead. Message and Film look into the scenes anew at each use, so they can stand inside such a
 * condition.
 */
using PB.Auth;
using PB.Common;
using PB.Enum;

namespace Zorpa.Tests;

/// <summary>The way from the title into the game, and what stands in it.</summary>
public sealed class TitleTests : RealServerTest
{
    [Fact]
    public void Who_has_signed_in_once_comes_in_without_a_tap()
    {
        SceneManager.LoadOstrelScene();
        // This first pass signs the player in. The second one, after GotoLogin, is waited for with
        // StepUntil alone, so it gets no help from ComeIn.
        ComeIn(until: () => IsAtHome);
        AppDirector.GotoLogin();
        Assert.True(Host.StepUntil(() => SceneManager.IsOstrelScene));
        var friends = Assert.Single(Host.Scenes.FindAll<TitlePicture>());
        Assert.True(Host.StepUntil(() => SceneManager.IsResourceDownloadScene), "Something waits for a tap.");
        Host.Step();
        // The same picture object has to live through the change of scene, and a second one beside
        // it would fail Single. It is gone only once home is reached.
        Assert.Same(friends, Assert.Single(Host.Scenes.FindAll<TitlePicture>()));
        // IsHeard posts a click first and the music second. Music that already plays returns its
        // older, smaller number, so the click's number is larger. Music that wasn't playing would
        // begin here and get the larger number, which fails the check.
        Assert.True(IsHeard(SoundManager.BGM_HOME));
        Assert.True(Host.StepUntil(() => IsAtHome), "Something waits for a tap.");
        Assert.True(IsHeard(SoundManager.BGM_TOWN));
        Assert.False(friends.Exists());
        Assert.Empty(Logged);
    }

    /// <summary>
    /// The last two numbers bound the real seconds from the first sight of the film to its end:
    /// about 3 when it runs, at most 1 when Skip is tapped, and about 2 when its first state is
    /// "Missing" and no video plays.
    /// </summary>
    [Theory]
    [InlineData("Appear", false, 2.9f, 3.1f)]
    [InlineData("Appear", true, 0, 1)]
    [InlineData("Missing", false, 2, 2.1f)]
    public void A_film_follows_the_makers_signs_unless_it_does_not_get_ready_or_bores_the_player(string clip, bool isSkipped, float least, float most)
    {
        const string film = "hello xembi_intro1_en";
        var downloads = new Downloads();
        downloads.Add($"video/{film}", [], (film, $"""
            <template name="film" rect="stretch"><VideoClip/><Animator clips="kit/popup" firstState="{clip}"/><object name="Panel"/></template>
            """));
        // The film must have arrived before the title scene loads, since the test waits for it
        // right after.
        downloads.End();
        SceneManager.LoadOstrelScene();
        Assert.True(Host.StepUntil(() => Film.Exists()));
        var begun = Host.Clock.RealTime;
        Film!.Object.Need<Animator>().Speed = 0.1f;
        Host.Step(10);
        Assert.Equal(clip == "Appear", Host.Scenes.Find<VideoPlayer>() is { IsPlaying: true });
        if (isSkipped) Host.Tap(Host.Scenes.Find<VideoPlayer>()!.Object.FindNamed("Skip")!);
        Assert.True(Host.StepUntil(() => !Film.Exists()));
        Assert.InRange(Host.Clock.RealTime - begun, least, most);
        ComeIn(until: () => IsAtHome);
    }

    [Theory]
    [InlineData("/platform/notices", 500, "we lost the signal")]
    [InlineData("/api/login", 500, "The door stayed shut")]
    [InlineData("/api/ban", 500, "Something went wrong")]
    [InlineData("/api/content/check", 500, "Something went wrong")]
    [InlineData("/api/home/info", 500, "Something went wrong")]
    [InlineData("/api/resource/list", 500, "we lost the signal")]
    [InlineData("/api/userContent/check", 500, "Something went wrong")]
    public void Whatever_fails_is_told_where_a_finger_reaches_it_and_tried_again(string path, int status, string message)
    {
        var failures = 0;
        Backend.Answer = call =>
        {
            // The beginning of the path is enough here, so a call that adds something to it fails
            // too.
            if (!call.Path.StartsWith(path, StringComparison.Ordinal)) return Forward(call);
            failures++;
            return new Answer(status, new PBValidationResponse { ErrorCode = 1012 });
        };
        SceneManager.LoadOstrelScene();
        // Another dialogue may show on the way, so a message counts only after the chosen path has
        // been asked and has failed.
        ComeIn(until: () => failures > 0 && Message is not null);
        Assert.Contains(message, Message);

        Backend.Answer = Forward;
        ComeIn(until: () => IsAtHome);
    }

    [Theory]
    [InlineData(DownloadListError.DiskFull, "Please make some room")]
    [InlineData(DownloadListError.AssetBundleListFail, "we lost the signal")]
    public void A_full_disk_is_not_mistaken_for_a_lost_signal(DownloadListError error, string message)
    {
        // No title scene runs in this test, so the texts are prepared by hand before a message is
        // looked up.
        Localizator.PreInit();
        Enter(Scene.RESOURCE_DOWNLOAD_SCENE);
        new SceneObject("Download").Add<Download>().End(error);
        Assert.Contains(message, Message);
    }

    [Theory]
    [InlineData(PBBanType.Specify, "until Friday")]
    [InlineData(PBBanType.Permanent, "")]
    public void Who_is_banned_can_only_leave(PBBanType ban, string period)
    {
        // The ban is an ordinary answer with status 200, not a failure, so no new try is due.
        // ComeIn has to end with the game quitting, and home must not have been asked for by then.
        Backend.Answer = call => call.Path == "/api/ban"
            ? new Answer(200, new PBUserBanResponse { BanType = ban, PeriodMessage = period })
            : Forward(call);
        SceneManager.LoadOstrelScene();
        ComeIn(until: () => Host.IsQuitting);
        Assert.DoesNotContain("/api/home/info", Backend.Paths);
    }

    [Fact]
    public void A_platform_that_never_answers_about_push_keeps_nobody_out()
    {
        // Written before the scene loads, so that both platform calls already fail on the way in.
        Host.Storage.Write("platform.json", """{ "failures": { "PushService.registerDeviceToken": -1538, "PromotionManager.initialize": -1 } }"""u8);
        SceneManager.LoadOstrelScene();
        ComeIn(until: () => IsAtHome);
    }

    /// <summary>Music that plays already keeps its number, and whatever begins gets the next one.</summary>
    private bool IsHeard(string music) => Host.Sounds.Post("ui_click_global") > Host.Sounds.Post(music);

    /// <summary>
    /// Inactive clips count as well, so "no film" means that it has been removed and not merely
    /// hidden.
    /// </summary>
    private VideoClip? Film => Host.Scenes.Find<VideoClip>(withInactive: true);

    /// <summary>
    /// Hidden dialogues are passed over, and the first active one gives its text. The result is
    /// null while none is active or it has no "Description".
    /// </summary>
    private string? Message =>
        Host.Scenes.FindAll<BaseDialogue>().Find(one => one.Object.IsActiveInTree)?.Object.FindNamed("Description")?.Need<Text>().Value;

    /// <summary>Asks for nothing, and hears what a test tells.</summary>
    private sealed class Download : ResourceDownloadSceneManager
    {
        public void End(DownloadListError error) => OnCompleteFetchDownloadList(DownloadListResult.CreateError(error, null));

        protected override void OnCreated() { }
        protected override void OnStarted() { }
    }
}
