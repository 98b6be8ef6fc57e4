/*
 * Checks what the server's replies do to the clock, the wallet and the letter mark. Each test sets
 * Backend.Answer, sends a request and waits; callbacks note through Hear what they could see at
 * that moment. The constructor hands _player to AppDirector, so the wallet that replies change is
 * the one the tests read.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Letter;
using PB.Mission;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What replies tell beside their answer reaches the player without a word of the caller.</summary>
public sealed class BalanceTests : ServerTest
{
    private readonly Player _player = new();

    public BalanceTests()
    {
        MasterData.Initialize();
        Server.Cookie = "somebody";
        AppDirector.Player = _player;
    }

    [Fact]
    public void The_clock_is_right_before_the_caller_hears_and_the_balance_afterwards()
    {
        var time = Host.Clock.UtcNow.AddHours(5);
        Backend.Answer = _ => new Answer(200, new PBUserChurros { Churros = 3, TimeStamp = Timestamp.FromDateTimeOffset(time) });
        Server.Request<PBUserChurros>(ServerAPI.CHURROS_TIME_CHECK, _ =>
        {
            Hear($"{TimeManager.NowUnixTimeMilliSeconds / 60_000 - time.ToUnixTimeSeconds() / 60} minutes, {_player.Wallet.Churros} churros");
            // The balance must arrive even when the caller's callback fails.
            throw new InvalidOperationException("A broken screen.");
        });
        Wait();
        Assert.Equal(["0 minutes, 0 churros"], Heard);
        Assert.Equal(3, _player.Wallet.Churros);
    }

    [Fact]
    public void A_present_counts_once_though_the_total_holds_it_too()
    {
        _player.Wallet.SetChurros(4, 0);
        Backend.Answer = _ => new Answer(200, new PBLetterReceiveResponse { LetterNo = 1, Churros = 6 });
        // The callback makes 4 into 6, then the reply's total of 6 replaces the balance. Adding it
        // would give 12.
        Server.Request<PBLetterReceiveResponse>(ServerAPI.LETTERBOX_RECEIVE + 1, _ => _player.AddItems("churros", 2));
        Wait();
        Assert.Equal(6, _player.Wallet.Churros);
    }

    [Fact]
    public void A_letter_that_came_along_is_told_to_whoever_shows_the_mark()
    {
        LetterMark.Told += () => Hear($"{LetterMark.IsLit}");
        // The first reply brings no letter and must stay silent, so only one "True" is heard. Both
        // carry 2 hearts, which replace the count rather than add up.
        foreach (var isThere in new[] { false, true })
        {
            Backend.Answer = _ => new Answer(200, new PBMissionClearResponse { Heart = 2, IsReceivedLetter = isThere });
            Server.Request<PBMissionClearResponse>(ServerAPI.MISSION_CLEAR, null);
            Wait(1);
        }
        Assert.Equal(["True"], Heard);
        Assert.Equal(2, _player.Wallet.Hearts);
    }
}
