/*
 * Checks when the screen's cover appears and goes for single, parallel, chained and quiet
 * requests. Backend.Answer decides each reply, and IsCovered is read between steps, so even a
 * short gap or a cover left behind is noticed.
 */
using PB.Common;

namespace Zorpa.Tests;

/// <summary>While somebody waits for the server, and never longer, no finger reaches the screen.</summary>
public sealed class CoverTests : ServerTest
{
    public CoverTests()
    {
        new SceneObject("Camera").Add<Camera>();
        UIManager.GenerateManager();
        Server.Cookie = "somebody";
    }

    private static bool IsCovered => LoadingManager.IsServerLoadingShow;

    [Theory]
    [InlineData(200)]
    [InlineData(206)]
    [InlineData(400)]
    [InlineData(401)]
    [InlineData(500)]
    [InlineData(0)]
    public void It_goes_with_the_last_answer_whatever_that_is(int status)
    {
        // Status 0 stands for a server that gives no answer.
        Backend.Answer = _ => status == 0 ? null : new Answer(status);
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, _ => throw new InvalidOperationException("A broken screen."));
        Server.Request<PBSuccessResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, _ => Hear("refused"));
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, null);
        // Hiding the effect by hand must not uncover the screen while requests are still under
        // way.
        LoadingManager.HideServerConnectEffect();
        while (Server.IsUnderWay(ServerAPI.HOME_INFO) || Server.IsUnderWay(ServerAPI.PURCHASE))
        {
            // Three requests overlap, and one has a callback that throws; the cover has to stay
            // until none is left.
            Assert.True(IsCovered);
            Host.Step();
        }
        Host.Step();
        Assert.False(IsCovered);

        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, null);
        Assert.True(IsCovered);
        Server.StopServerConnection();
        Assert.False(IsCovered);
    }

    [Fact]
    public void Requests_in_a_row_have_one_cover_between_them()
    {
        MasterData.Initialize();
        Backend.Answer = _ => new Answer(200);
        // Loading the home data asks for two things in turn, and its callback adds a third, so the
        // cover has to last across the gaps between them.
        HomeDataInitializer.LoadHomeInfo(() => Server.Request<PBSuccessResponse>(ServerAPI.BAN, _ => Hear("all")));
        while (Heard.Count == 0)
        {
            Assert.True(IsCovered, $"Nothing covers the screen after {string.Join(", ", Backend.Paths)}.");
            Host.Step();
        }
        Assert.Equal(["/api/content/check", "/api/home/info", "/api/ban"], Backend.Paths);
        Assert.False(IsCovered);
    }

    [Fact]
    public void A_row_that_leads_to_the_title_leaves_none()
    {
        // The content check succeeds and the home request is refused, which breaks the row in its
        // middle: a message appears and the callback never runs.
        Backend.Answer = call => new Answer(call.Path.Contains("home") ? 400 : 200, new PBFailResponse { ErrorCode = 1024 });
        HomeDataInitializer.LoadHomeInfo(() => Hear("never"));
        Wait();
        Assert.Equal(("#warning_korea_ban", false), (Read<BaseDialogue>(), IsCovered));

        HomeDataInitializer.LoadHomeInfo(() => Hear("never"));
        // Leaving for the title ends a row still under way, and the cover goes without another
        // step.
        AppDirector.GotoLogin();
        Assert.False(IsCovered);
        Assert.Empty(Heard);
    }

    [Fact]
    public void What_nobody_waits_for_is_asked_quietly_until_somebody_does()
    {
        Server.RequestQuietly<PBSuccessResponse>(ServerAPI.BAN, _ => Hear("quiet"));
        Assert.False(IsCovered);
        // Covers a request that is already under way; its answer then lifts the cover as usual.
        Server.Cover(ServerAPI.BAN);
        Assert.True(IsCovered);
        Wait();
        Assert.Equal((false, "quiet"), (IsCovered, Assert.Single(Heard)));

        // The device answers at once, or not at all.
        Server.Cookie = "";
        Server.Request<PBSuccessResponse>(ServerAPI.BAN, null);
        Assert.False(IsCovered);
    }
}
