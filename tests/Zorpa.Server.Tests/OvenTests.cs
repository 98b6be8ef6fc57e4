/*
 * Plays stages on a test server and follows the count of wins in a row that the oven event keeps.
 * Play starts and ends one stage and returns the count, or null while no event runs for the
 * player. Content shows which event is on, and moving the server's clock lets one end and the next
 * begin.
 */
using PB.Content;
using PB.Event;
using PB.Home;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class OvenTests
{
    private const double Day = 24 * 60;

    /// <summary>The clock of a test begins on a Wednesday at noon, and the oven is hot until Sunday.</summary>
    [Fact]
    public async Task Wins_in_a_row_count_until_a_loss_and_never_beyond_the_last_bread()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        // While a player gets to know the game there is no oven.
        for (var stage = 3; stage <= 5; stage++) Assert.Equal(stage < 5 ? null : 0, await Play(game, stage, PBGameEndRequest.Won));

        var oven = (await Content(game)).VictoryEvent.Event.Single();
        var longest = oven.RewardInfoList.Count;
        // One win more than there are rewards: with 3 rewards the counts would be 1, 2, 3, 3.
        for (var wins = 1; wins <= longest + 1; wins++)
            Assert.Equal(Math.Min(wins, longest), await Play(game, 5 + wins, PBGameEndRequest.Won));
        Assert.Equal(longest, (await game.Ask<PBHomeResponse>("api/home/info/")).UserVictoryEvent.SuccessiveWinCount);

        // An end reported as still playing breaks the row just like a loss. The win after each
        // shows that counting resumes from 1.
        foreach (var status in new[] { PBGameEndRequest.Lost, PBGameEndRequest.GivenUp, PBGameEndRequest.Playing })
        {
            Assert.Equal(0, await Play(game, 6, status));
            Assert.Equal(1, await Play(game, 6, PBGameEndRequest.Won));
        }
        // An end that was heard already counts nothing.
        Assert.Equal(1, (await game.End(6, PBGameEndRequest.Lost)).UserVictoryEvent.SuccessiveWinCount);
    }

    [Fact]
    public async Task Once_it_was_cold_everybody_begins_anew()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        for (var stage = 3; stage <= 6; stage++) await Play(game, stage, PBGameEndRequest.Won);
        var first = (await Content(game)).VictoryEvent.Event.Single().EventMaster;
        // The stage starts while the oven is hot and ends after it went cold, so its win must not
        // count.
        await game.Start(7);

        // Wednesday noon plus five days is Monday noon, after the event's end. Two days more bring
        // Wednesday and a new event.
        server.Time.PassMinutes(5 * Day);
        Assert.Null((await game.End(7, PBGameEndRequest.Won)).UserVictoryEvent);
        Assert.Empty((await Content(game)).VictoryEvent.Event);

        server.Time.PassMinutes(2 * Day);
        var next = (await Content(game)).VictoryEvent.Event.Single().EventMaster;
        var run = (await game.Ask<PBHomeResponse>("api/home/info/")).UserVictoryEvent;
        Assert.True(next.EventNo != first.EventNo && next.EndDate.ToDateTimeOffset() > server.Time.GetUtcNow());
        // Comparing with a message that holds just the new number shows that the earlier count is
        // gone.
        Assert.Equal(new PBUserVictoryEvent { EventNo = next.EventNo }, run);
    }

    private static async Task<int?> Play(TestGame game, int stage, int status)
    {
        await game.Start(stage);
        return (await game.End(stage, status)).UserVictoryEvent?.SuccessiveWinCount;
    }

    private static Task<PBContentResponse> Content(TestGame game) => game.Ask<PBContentResponse>("api/content/check", new PBContentRequest());
}
