/*
 * Runs the weekly challenges against a local server whose content is cut down by Read, so that the
 * numbers stay small. InitializeAsync starts the server and logs in, WinMain unlocks the
 * challenges, and Look, Play and End then ask the server and return what the tests compare. Time
 * moves through the shared clock, which the server reads as well. One test goes without the server
 * and looks at an account directly.
 */
using PB.Enum;
using PB.Letter;
using PB.Stage;

namespace Zorpa.Backend.Tests;

/// <summary>Three main stages, and after them two groups of challenges with a third that isn't whole.</summary>
public sealed class ChallengeTests : IAsyncLifetime
{
    /// <summary>
    /// With groups of 15, 40 challenges make 1 to 15, 16 to 30 and a rest of 10 that is too small
    /// to open.
    /// </summary>
    private const int LastMain = 5, Challenges = 40;

    private readonly MovableTime _time = new();
    private readonly LocalServer _server;
    private TestGame _game = null!;

    public ChallengeTests() => _server = new LocalServer(new ServerSettings { Content = Read, Time = _time, BeginsInTown = true });

    public async ValueTask InitializeAsync()
    {
        _server.Start();
        // The address is awaited after Start, and the login needs the session from SignIn.
        _game = new TestGame(await _server.Address);
        await _game.SignIn();
        await _game.Ask<PB.Auth.PBLoginResponse>("api/login");
    }

    public ValueTask DisposeAsync() => _server.DisposeAsync();

    [Fact]
    public async Task Groups_open_one_after_the_other_and_all_begins_anew_each_week()
    {
        // Before the main stages are won there are no challenges to open, nor can one be started.
        Assert.Equal(ErrorCode.ChallengesRest, (await _game.Try("api/extrastage/open")).Code);
        Assert.Equal(ErrorCode.ChallengesChange, (await _game.Try("api/game/gamestart/", StartOf(1))).Code);
        await WinMain();
        // The second round expects the same numbers as the first, which proves that wins, open
        // groups and group rewards are all reset by the week.
        for (var week = 0; week < 2; week++)
        {
            Assert.Equal((15, 15), await Look("list"));
            Assert.Equal((15, 15), await Look("open"));
            // Stage 16 is the first of the second group, which is still closed.
            Assert.Equal(ErrorCode.ChallengesChange, (await _game.Try("api/game/gamestart/", StartOf(16))).Code);

            for (var stage = 1; stage < 15; stage++) Assert.Empty((await Play(stage)).StageGroupRewardList);
            // With one stage left, asking to open changes nothing: the group must be won
            // completely first.
            Assert.Equal((15, 1), await Look("open"));
            var last = await Play(15);
            Assert.Equal(("hammer", 1, true), (last.StageGroupRewardList.Single().ItemId, last.StageGroupRewardList[0].Count, last.IsReceivedLetter));
            // Winning the last stage again pays no second group reward.
            Assert.Empty((await Play(15)).StageGroupRewardList);

            // "list" only looks, so it still shows 15 open with none left; "open" then adds the
            // next group, 30 open with 15 left.
            Assert.Equal((15, 0), await Look("list"));
            Assert.Equal((30, 15), await Look("open"));
            for (var stage = 16; stage <= 30; stage++) await Play(stage);
            // Stages 31 to 40 would be the next group, but ten are no whole group, so 30 stays the
            // end.
            Assert.Equal((30, 0), await Look("open"));
            _time.PassMinutes(7 * 24 * 60);
        }
    }

    [Fact]
    public async Task A_stage_counts_in_the_week_in_which_it_began()
    {
        await WinMain();
        await Look("open");
        for (var stage = 1; stage < 15; stage++) await Play(stage);
        await _game.Ask<PBGameStartResponse>("api/game/gamestart/", StartOf(15));
        _time.PassMinutes(7 * 24 * 60);
        // Fourteen wins and this one complete the old week's group although the new week has
        // begun. The list after it is untouched by the win.
        Assert.Single((await End(15, PBGameEndRequest.Won)).StageGroupRewardList);
        Assert.Equal((15, 15), await Look("list"));
    }

    /// <summary>Its steps take 3 and 6; a win brings 5, a loss 1.</summary>
    [Fact]
    public async Task The_gauge_keeps_what_is_too_much_for_a_step_and_rests_after_the_last()
    {
        // The steps add up, so the rewards lie at 3 and at 3 + 6 = 9. Counts run 1, then 6, then 8
        // instead of 11, because the gauge stops one short of 9 until the first reward is taken.
        await WinMain();
        await Look("open");
        await Fill(PBGameEndRequest.Lost, 1, false);
        Assert.Equal(ErrorCode.OutOfDate, (await _game.Try("api/extrastage/reward")).Code);
        await Fill(PBGameEndRequest.Won, 6, true);
        // The second step isn't over before the first reward was taken.
        await Fill(PBGameEndRequest.Won, 8, true);
        // Taking the first reward leaves the count at 8, and the next win stops at 9 instead of
        // 13. The second reward empties the gauge and starts a rest of 8 hours.
        await Take("hammer", 8, hours: 0);
        await Fill(PBGameEndRequest.Won, 9, true);
        await Take("plus3", 0, hours: 8);
        // A win during the rest adds nothing; after 8 hours a loss counts again.
        await Fill(PBGameEndRequest.Won, 0, false);
        _time.PassMinutes(8 * 60);
        await Fill(PBGameEndRequest.Lost, 1, false);

        async Task Fill(int status, int count, bool isRewardable)
        {
            var reply = await Play(1, status);
            Assert.Equal((count, isRewardable), (reply.UserExtraStageGauge, reply.ExtraStageRewardable));
        }

        async Task Take(string item, int left, int hours)
        {
            var reply = await _game.Ask<PBExtraStageRewardResponse>("api/extrastage/reward");
            // CoolTime is in milliseconds, 3,600,000 to the hour.
            Assert.Equal((left, false, true, hours * 3_600_000L), (reply.UserGaugeCount, reply.Rewardable, reply.IsReceivedLetter, reply.CoolTime));
            Assert.Contains((await _game.Ask<PBLetterBoxResponse>("api/letterbox/list")).UserLetterBoxList, letter => letter.ItemId == item);
        }
    }

    [Fact]
    public void A_clock_that_was_ahead_lets_the_gauge_rest_no_longer_than_usual()
    {
        var account = NewAccount.Create();
        account.Stars = new Stars { Rest = _time.GetUtcNow().AddYears(1).ToUnixTimeMilliseconds() };
        // A rest of a year is cut to 8 hours at the first look. Each round builds a new Player, so
        // 3 hours after the next five can only come out if the shorter rest was kept in the
        // account. After ten hours it is 0, not negative.
        foreach (var hours in (int[])[8, 3, 0])
        {
            Assert.Equal(hours * 3_600_000L, new Player("1", account, new Tables(Read), _time.GetUtcNow()).LookAtStars(15).CoolTime);
            _time.PassMinutes(5 * 60);
        }
    }

    /// <summary>
    /// Cases are tried from the top: main stages up to the last one fall through to the real
    /// content, and null means that there is no such stage. Challenges borrow the content of one
    /// small main stage.
    /// </summary>
    private static string? Read(string name) => name.Split('/') switch
    {
        ["stages", "main", var number] when int.Parse(number) > LastMain => null,
        ["stages", "extra", var number] => int.Parse(number) <= Challenges ? TestServer.ReadContent($"stages/main/{TestServer.SmallStage}") : null,
        [.., "extra_stage_reward"] => """
            [{ "no": 1, "gauge": 3, "item_id": "hammer", "count": 1, "enable": 1 }, { "no": 2, "gauge": 6, "item_id": "plus3", "count": 1, "enable": 1 }]
            """,
        _ => TestServer.ReadContent(name),
    };

    private static PBGameStartRequest StartOf(int stage) => new() { StageNo = stage, StageType = PBStageType.Extra };

    private async Task WinMain()
    {
        for (var stage = Stages.First; stage <= LastMain; stage++)
        {
            await _game.Start(stage);
            await _game.End(stage, PBGameEndRequest.Won);
        }
    }

    /// <summary>How many are open, and how many of them are still to be won.</summary>
    private async Task<(int Open, int Left)> Look(string how)
    {
        var stars = await _game.Ask<PBExtraStageResponse>($"api/extrastage/{how}");
        return (stars.UserExtraStageMax, stars.ExtraStageList.Count);
    }

    private async Task<PBGameEndResponse> Play(int stage, int status = PBGameEndRequest.Won)
    {
        await _game.Ask<PBGameStartResponse>("api/game/gamestart/", StartOf(stage));
        return await End(stage, status);
    }

    /// <summary>
    /// Kept apart from Play so that a test can let time pass between start and end.
    /// </summary>
    private Task<PBGameEndResponse> End(int stage, int status) => _game.Ask<PBGameEndResponse>(
        "api/game/gameend/", new PBGameEndRequest { StageNo = stage, StageType = PBStageType.Extra, Status = status });
}
