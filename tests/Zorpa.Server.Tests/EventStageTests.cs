/*
 * Plays the two stage events over their whole run against a test server. ComeToLadder or a wait
 * for the palace moves the clock to a running event and returns or keeps its number, which later
 * requests carry. Play joins Start and End, and Climb does so for one step of the ladder. Prizes
 * are judged by the letters that arrive. Each test has its own server and player, whose main
 * stages are won before it begins.
 */
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Letter;
using PB.Stage;

namespace Zorpa.Backend.Tests;

/// <summary>The ladder and the palace, from their first day until after their last one.</summary>
public sealed class EventStageTests : IAsyncLifetime
{
    private readonly TestServer _server = new();
    private TestGame _game = null!;

    public async ValueTask InitializeAsync()
    {
        _game = await _server.LogIn();
        // Events are for whoever knows the game a little.
        for (var stage = 3; stage <= 12; stage++) await Play(PBStageType.Main, stage);
    }

    public ValueTask DisposeAsync() => _server.DisposeAsync();

    [Fact]
    public async Task A_climb_is_paid_once_when_the_player_stops()
    {
        var ladder = await ComeToLadder();
        Assert.Equal(1, await Climb(ladder, 1));
        // After one step the third can't be started: steps go one by one.
        Assert.Equal(ErrorCode.OutOfDate, (await Try(PBStageType.Gostop, 3, ladder, 3)).Code);
        Assert.Equal(2, await Climb(ladder, 2));
        // The reward is asked for twice, and one letter must come of it.
        foreach (var _ in new[] { 1, 2 }) await _game.Ask<PBUserAchievementEventReward>($"api/event/gostop/reward/{ladder}/2");
        Assert.Equal(["coin 300"], await Letters(PBLetterType.GostopEvent));
        // Taking the reward ends the climb, so the next step is refused although the ladder still
        // runs.
        Assert.Equal(ErrorCode.OutOfDate, (await Try(PBStageType.Gostop, 3, ladder, 3)).Code);
        // The end of the event pays what is left to pay, which here is nothing, so the letters
        // stay the same.
        await PassLadder();
        Assert.Equal(["coin 300"], await Letters(PBLetterType.GostopEvent));
    }

    [Fact]
    public async Task Whoever_loses_begins_at_the_foot_and_whoever_gets_to_the_top_has_it_all()
    {
        var ladder = await ComeToLadder();
        await Climb(ladder, 1);
        // The loss sets the won steps back to 0, so step 2 is refused next and the climb starts
        // again from 1.
        Assert.Equal(0, await Climb(ladder, 2, PBGameEndRequest.Lost));
        Assert.Equal(ErrorCode.OutOfDate, (await Try(PBStageType.Gostop, 2, ladder, 2)).Code);
        for (var step = 1; step <= 7; step++) await Climb(ladder, step);
        await _game.Ask<PBUserAchievementEventReward>($"api/event/gostop/reward/{ladder}/7");
        // Seven wins pay the whole ladder, with one letter for each kind of item.
        Assert.Equal(["coin 5100", "item_in_hammer 2", "item_out_mix 1", "ruby 10"], await Letters(PBLetterType.GostopEvent));
    }

    [Theory]
    [InlineData(PBGameEndRequest.Won, "coin 300")]
    [InlineData(PBGameEndRequest.GivenUp, null)]
    public async Task A_ladder_that_ends_during_its_stage_pays_what_was_won(int status, string? pot)
    {
        var ladder = await ComeToLadder();
        await Climb(ladder, 1);
        await Start(PBStageType.Gostop, 2, ladder, 2);
        await PassLadder();
        // With a stage still being played nothing is paid at the ladder's end, since its result
        // decides the pot: a win brings the pot of step 2, giving up loses what step 1 had won.
        Assert.Empty(await Letters(PBLetterType.GostopEvent));
        await End(PBStageType.Gostop, 2, status);
        await _game.Ask<PBUserAchievementEventReward>($"api/event/gostop/reward/{ladder}/2");
        Assert.Equal(pot is null ? [] : [pot], await Letters(PBLetterType.GostopEvent));
        // A new start is refused as over, even though the stage begun in time could still be
        // ended.
        Assert.Equal(ErrorCode.LadderOver, (await Try(PBStageType.Gostop, 1, ladder, 1)).Code);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task The_palace_gives_each_present_once_and_the_grand_one_while_there_are_any(bool hasPrize)
    {
        var palace = 0;
        // Passes days until a palace runs whose stock of grand prizes fits the case. With no
        // palace the number is 0 and the second request isn't made; for false the wait goes on
        // until none are left.
        await _server.PassDays(async () =>
            (palace = (await News()).LimitRewardEvent.Event.FirstOrDefault()?.EventMaster.EventNo ?? 0) != 0
            && (await _game.Ask<PBUserLimitRewardEvent>($"api/event/limitreward/{palace}")).CurrentLimitCount > 0 == hasPrize);
        for (var stage = 1; stage <= 12; stage++)
        {
            var end = await Play(PBStageType.Limit, stage, palace);
            // The record grows by one stage with each win, and the grand prize can come with the
            // twelfth only.
            Assert.Equal((stage, hasPrize && stage == 12), (end.UserLimitRewardEventList.Single().StageNo.Count, end.IsReceivedLimitReward));
        }
        // A stage that is won can't be played again.
        Assert.Equal(ErrorCode.OutOfDate, (await Try(PBStageType.Limit, 5, palace)).Code);
        var letters = await Letters(PBLetterType.LimitRewardEvent);
        // Twelve presents for the stages, and a thirteenth letter with 50 rubies if the grand
        // prize was still there.
        Assert.Equal((hasPrize ? 13 : 12, hasPrize), (letters.Count, letters.Contains("ruby 50")));
        _server.Time.PassMinutes(8 * 24 * 60);
        Assert.Equal(ErrorCode.PalaceOver, (await _game.Try($"api/event/limitreward/{palace}")).Code);
    }

    private async Task<int> ComeToLadder()
    {
        var ladder = 0;
        // 0 stands for no ladder, so the wait ends at the first day that lists one, and its number
        // is left in the variable.
        await _server.PassDays(async () => (ladder = (await News()).GostopEvent.Event.FirstOrDefault()?.EventMaster.EventNo ?? 0) != 0);
        return ladder;
    }

    /// <summary>
    /// Ends when no ladder is listed any more.
    /// </summary>
    private Task PassLadder() => _server.PassDays(async () => (await News()).GostopEvent.Event.Count == 0);

    private Task<PBContentResponse> News() => _game.Ask<PBContentResponse>("api/content/check", new PBContentRequest());

    /// <summary>How many steps the player has won then.</summary>
    private async Task<int> Climb(int ladder, int step, int status = PBGameEndRequest.Won) =>
        (await Play(PBStageType.Gostop, step, ladder, step, status)).Achievement.Record(ladder)!.UserAchievement.Count;

    /// <summary>
    /// Main stages belong to no event and leave the event and sequence numbers at 0.
    /// </summary>
    private async Task<PBGameEndResponse> Play(PBStageType type, int stage, int eventNo = 0, int seq = 0, int status = PBGameEndRequest.Won)
    {
        await Start(type, stage, eventNo, seq);
        return await End(type, stage, status);
    }

    private Task<PBGameStartResponse> Start(PBStageType type, int stage, int eventNo, int seq) =>
        _game.Ask<PBGameStartResponse>("api/game/gamestart/", Beginning(type, stage, eventNo, seq));

    private Task<(System.Net.HttpStatusCode, ErrorCode Code)> Try(PBStageType type, int stage, int eventNo, int seq = 0) =>
        _game.Try("api/game/gamestart/", Beginning(type, stage, eventNo, seq));

    private Task<PBGameEndResponse> End(PBStageType type, int stage, int status) =>
        _game.Ask<PBGameEndResponse>("api/game/gameend/", new PBGameEndRequest { StageType = type, StageNo = stage, Status = status });

    /// <summary>
    /// Sorted by character codes, so the tests needn't know in which order letters were written.
    /// </summary>
    private async Task<List<string>> Letters(PBLetterType type) =>
    [
        .. (await _game.Ask<PBLetterBoxResponse>("api/letterbox/list")).UserLetterBoxList
            .Where(letter => letter.LetterType == type).Select(letter => $"{letter.ItemId} {letter.ItemCount}").Order(StringComparer.Ordinal),
    ];

    private static PBGameStartRequest Beginning(PBStageType type, int stage, int eventNo, int seq) =>
        new() { StageType = type, StageNo = stage, EventNo = eventNo, AchievementSeq = seq };
}
