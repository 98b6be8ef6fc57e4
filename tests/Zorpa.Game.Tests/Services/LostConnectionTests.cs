/*
 * Wins a stage while the backend gives no answer, with the report either handled by the server or
 * not, and checks that progress and coins count once. Win plays up to the lost answer and gives
 * back the coins before; each test then takes another way on: trying again, going over the title,
 * or starting the game anew.
 */
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A stage is won just when the connection goes.</summary>
public sealed class LostConnectionTests : RealServerTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_win_counts_once_when_the_player_tries_again(bool isHeard)
    {
        var coins = Win(isHeard);
        Assert.True(StageManager.IsResponseWaiting);

        // The connection has to be back before the click, which sends the report again.
        Backend.Answer = Forward;
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait();

        Assert.Equal(["won"], Heard);
        Assert.Equal((false, Stage, Stage + 1), (StageManager.IsResponseWaiting, StageManager.GetPreviousStageNum(), StageManager.GetNextMainStageNo()));
        Assert.Equal(coins + RewardStorage.GetRewardCount("coin"), AppDirector.Player!.Wallet.Coins);
        Assert.NotEqual(0, RewardStorage.GetRewardCount("coin"));
        Assert.Null(StageManager.LoadRequest());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_win_counts_once_when_the_player_does_not_try_again_and_the_way_leads_over_the_title(bool isHeard)
    {
        var coins = Win(isHeard);

        Backend.Answer = Forward;
        Host.Scenes.Find<ImagePopup>()!.OnClickCancel();
        Assert.True(Host.StepUntil(() => IsAtHome), "The player doesn't get home.");

        // The way over the title drops the callback of the win, though the win itself still
        // counts.
        Assert.Empty(Heard);
        Assert.Equal(Stage + 1, StageManager.GetNextMainStageNo());
        Assert.Equal(coins + MasterData.GetClearBonusCoinOfDifficulty("main", 0), AppDirector.Player!.Wallet.Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_win_counts_once_when_the_game_ends_and_starts_again(bool isHeard)
    {
        var coins = Win(isHeard);

        using var later = new Host(Host.Settings);
        Backend.Answer = Forward;
        SignIn();

        Assert.Equal(Stage + 1, StageManager.GetNextMainStageNo());
        Assert.Equal(coins + MasterData.GetClearBonusCoinOfDifficulty("main", 0), AppDirector.Player!.Wallet.Coins);
        Assert.Null(StageManager.LoadRequest());
        Assert.False(StageManager.IsResponseWaiting);
    }

    /// <summary>Gives back the player's coins before.</summary>
    private long Win(bool isHeard)
    {
        SignIn();
        StageManager.SetStageInfo(Stage);
        // The start is requested once the balance has come, and the stage begins with the answer
        // to that.
        StageManager.RequestStageBalanceInfo(() => Server.Request<PBGameStartResponse>(
            ServerAPI.GAME_START, new PBGameStartRequest { StageNo = Stage }, _ => StageManager.StartNew()));
        Wait();
        _ = Game.Instance;
        // Keeps a report of the stage while it is still being played. The win has to take its
        // place, or a later start would settle the stage as unfinished.
        StageManager.SaveEndRequest();

        Backend.Answer = call =>
        {
            // The server handles the win, but the game gets no answer in either case and cannot
            // tell the two apart.
            if (isHeard) Forward(call);
            return null;
        };
        StageManager.WinCurrent(() => Hear("won"));
        Wait();
        Assert.Empty(Heard);
        return AppDirector.Player!.Wallet.Coins;
    }
}
