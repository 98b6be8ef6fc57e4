/*
 * Starts a Game for a stage type, a number and a written mode, and checks which mode is played and
 * which class fills each part. Main stages 0 and 1 are played as tutorials whatever mode is
 * written for them. An Extra stage 1 keeps its written mode, as the later Main stages do. Stage
 * info and balance are set before the Game component is added, because the parts are chosen from
 * them.
 */
using PB.Enum;
using PB.Stage;
using static Zorpa.GameMode;

namespace Zorpa.Tests;

/// <summary>Who plays a stage is decided by its mode, and in the first two by their number.</summary>
public sealed class GameModeTests : GameTest
{
    [Theory]
    [InlineData(PBStageType.Main, 0, MAIN, TUTORIAL_PLAY, "TutorialPlayGameManager MainGameStageManager PopManager StageClearManager TutorialIngameItemManager InfinityShooter")]
    [InlineData(PBStageType.Main, 1, BOSS, TUTORIAL_COIN, "TutorialCoinGameManager MainGameStageManager TutorialCoinGamePopManager TutorialCoinGameStageClearManager TutorialIngameItemManager InfinityShooter")]
    [InlineData(PBStageType.Extra, 1, MAIN, MAIN, "MainGameManager MainGameStageManager PopManager StageClearManager IngameItemManager Shooter")]
    [InlineData(PBStageType.Main, 9, BINGO, BINGO, "MainGameManager MainGameStageManager BingoPopManager StageClearManager IngameItemManager Shooter")]
    [InlineData(PBStageType.Main, 9, PACKMAN, PACKMAN, "MainGameManager PackManStageManager PopManager StageClearManager IngameItemManager Shooter")]
    [InlineData(PBStageType.Main, 9, BOSS, BOSS, "MainGameManager SnakeStageManager PopManager BossStageClearManager IngameItemManager InfinityShooter")]
    public void Each_has_its_own_parts(PBStageType type, int stage, GameMode written, GameMode played, string parts)
    {
        MasterData.Initialize();
        StageManager.SetStageInfo(stage, type);
        StageManager.BalanceInfo = new PBGetStageBalanceResponse
        {
            StageBalance = new PBStageBalance { StageType = type, StageNo = stage, GameMode = (int)written, BallCount = 9 },
        };
        var root = new SceneObject("Game").Add<Game>();

        Assert.Equal(played, Game.GameMode);
        // The parts are compared by the names of their runtime classes, so this array must keep
        // the order used in the data rows: cycle, stage, pops, stage clear, item, shooter.
        Assert.Equal(parts, string.Join(' ', new Component[] { Game.Cycle, Game.Stage, Game.Pops, Game.StageClear, Game.IngameItem, Game.Shooter }.Select(part => part.GetType().Name)));
        Assert.Equal(type == PBStageType.Extra, root.Object.At("Solvane_IngameBg1(Clone)").Exists());
        // Skills are missing only in Main stages 0 and 1. Extra stage 1 has them, although it
        // bears the same number as the second tutorial.
        Assert.Equal(stage > 1 || type != PBStageType.Main, Game.IsSkillEnable());
        // Of these rows, only the coin tutorial keeps the display awake.
        Assert.Equal(played == TUTORIAL_COIN, Host.Display.StaysAwake);
    }
}
