/*
 * Follows a player's energy through losses, waiting and a clock that is set back. Lose plays stage
 * 3 and loses it, the server's clock is moved by hand, and Expect compares the energy and the
 * minutes since the current refill began.
 */
using System.Net;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class EnergyTests
{
    [Fact]
    public async Task Energy_that_lost_stages_took_comes_back_with_time()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        async Task Expect(int churros, int minutesSinceStart)
        {
            var now = await game.Ask<PBUserChurros>("api/churros");
            // A start of 0 means that no refill is running. Otherwise the start is in
            // milliseconds, so the seconds are scaled up first, and the cast drops unfinished
            // minutes.
            var waited = now.ChurrosRegenStart == 0 ? 0 : now.TimeStamp.Seconds * 1000 - now.ChurrosRegenStart;
            Assert.Equal((churros, minutesSinceStart), (now.Churros, (int)(waited / 60_000)));
        }

        await Expect(5, 0);
        await Lose(2);
        await Expect(3, 0);
        server.Time.PassMinutes(29);
        await Expect(3, 29);
        server.Time.PassMinutes(2);
        // One comes back every 30 minutes: after 31 there are 4, and one minute already counts
        // towards the next. The following losses don't restart that minute.
        await Expect(4, 1);
        await Lose(4);
        await Expect(0, 1);
        var refusal = await game.Try("api/game/gamestart/", new PBGameStartRequest { StageNo = 3 });
        Assert.Equal((HttpStatusCode.PartialContent, ErrorCode.NoEnergy), refusal);
        // A clock that was set back holds it up no longer than a loss does.
        server.Time.PassMinutes(-600);
        await Expect(0, 0);
        server.Time.PassMinutes(30);
        await Expect(1, 0);
        server.Time.PassMinutes(24 * 60);
        await Expect(5, 0);

        async Task Lose(int times)
        {
            for (var i = 0; i < times; i++)
            {
                await game.Start(3);
                await game.End(3, PBGameEndRequest.Lost);
            }
        }
    }
}
