/*
 * Sends the requests of a player's first session one by one and checks that each reply fits the
 * ones before. Ask makes a plain call out of a request with callbacks, so the test reads in the
 * order of play.
 */
using PB.Auth;
using PB.Content;
using PB.Home;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>The game and its server as they ship, from signing in to the stage after the first.</summary>
public sealed class LocalServerTests : LocalServerTest
{
    [Fact]
    public void A_player_signs_in_wins_a_stage_and_goes_on_to_the_next()
    {
        SignInAsGuest();
        Ask<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN);
        Assert.True(Server.IsLoginSuccess);

        var content = Ask<PBContentResponse>(ServerAPI.EVENT_HASH_CHECK, PBContentRequest.For(null));
        EventManager.EventInfo = content;
        // Asked again with the content already held, the server returns the same hash and leaves
        // out the unchanged configuration.
        var news = Ask<PBContentResponse>(ServerAPI.EVENT_HASH_CHECK, PBContentRequest.For(content));
        Assert.Equal(content.TotalHash, news.TotalHash);
        Assert.Null(news.GameConfig);

        var home = Ask<PBHomeResponse>(ServerAPI.HOME_INFO);
        // The balance and map requests below name no stage themselves, so the present one is set
        // first.
        StageManager.SetStageInfo(home.NextStageNo);
        Assert.InRange(home.NextStageNo, 1, Config.CONFIG_MAX_STAGE_NUMBER);
        Assert.NotEmpty(Ask<PBGetStageBalanceResponse>(ServerAPI.STAGE_BALANCE).StageGoalList);

        QuentaStage? map = null;
        StageManager.RequestMapRawData(answer => map = answer);
        Assert.True(Host.StepUntil(() => map is not null, 10));

        var stage = home.NextStageNo;
        // Starting a stage costs one churro.
        Assert.Equal(home.Churros - 1, Ask<PBGameStartResponse>(ServerAPI.GAME_START, new PBGameStartRequest { StageNo = stage }).UserChurros.Churros);
        var end = Ask<PBGameEndResponse>(ServerAPI.GAME_END, new PBGameEndRequest { StageNo = stage, Status = PBGameEndRequest.Won });
        Assert.Equal(stage + 1, end.NextStageNo);
        // Asking the home again shows that the server kept the progress and didn't just report it.
        Assert.Equal(stage + 1, Ask<PBHomeResponse>(ServerAPI.HOME_INFO).NextStageNo);
        Assert.Empty(Logged);
    }

    private T Ask<T>(CipherString path, Message? request = null) where T : Message, new()
    {
        T? reply = null;
        // The callback stores the answer while the host steps, and the wait ends as soon as it is
        // there.
        Server.Request<T>(path, request, answer => reply = answer, code => Assert.Fail($"{path} was refused with {code}."));
        Host.StepUntil(() => reply is not null, 10);
        return reply!;
    }
}
