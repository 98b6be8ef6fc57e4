namespace Zorpa.Tests;

public sealed class ReplayTests : GameTest
{
    [Theory]
    [InlineData("main/5")]
    [InlineData("main/30")]
    public void A_game_is_played_again_exactly(string stage)
    {
        var file = "";
        List<string> played = [], repeated = [];
        PlayedGame game;
        using (var trial = new StageTrial(Host.Settings, stage, seed: 3))
        {
            trial.Shooting += _ => played.Add(Board());
            game = trial.Play();
            played.Add(Board());
            file = Path.GetFullPath(trial.KeepReplay()!);
        }
        Host.Step();
        ReplayGame.Open(Host, file);
        Assert.True(Host.StepUntil(() => MainGameManager.HasBegunTurns));
        var turn = Game.Cycle;
        var left = 0;
        Assert.True(Host.StepUntil(() =>
        {
            if (Game.Shooter.SelectedCell.Exists() && Game.Cycle.IsShotAwaited && left != Game.Shooter.GetRemainTurn()) { left = Game.Shooter.GetRemainTurn(); repeated.Add(Board()); }
            return !Game.Cycle.IsUnderPlay() || Game.Cycle.IsContinue();
        }, 60*60*10), $"{repeated.Count} of {played.Count}");
        repeated.Add(Board());
        Assert.Equal(played, repeated);
        Assert.Empty(Logged);
    }

    private static string Board() => $"{Game.Shooter.GetRemainTurn()} {Game.Shooter.ShootBubbleId?.BubbleIdStr} {Game.StageClear.GetMissionRemainCount()} "
        + string.Concat(Game.Grid.GetCellList().Select(cell => $"{cell.Bubble?.BubbleType.ToString()[0]}{cell.BubbleID?.BubbleIdStr[..2]} "));
}
