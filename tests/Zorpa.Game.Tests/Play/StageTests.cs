using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Whole stages as players have them: scene, screens, server and a finger.</summary>
public sealed class StageTests : RealServerTest
{
    public StageTests()
    {
        Localizator.PreInit();
        SignIn();
    }

    private static Cell Target => Game.Grid.GetCellList()
        .Where(cell => cell.IsShootable() && cell.BubbleID != Game.Shooter.ShootBubbleId)
        .MaxBy(cell => cell.NeighborCells().Count(neighbour => neighbour.BubbleID == Game.Shooter.ShootBubbleId))!;

    [Fact]
    public void A_stage_is_won_with_a_finger_and_leaves_nothing_to_the_next()
    {
        var parts = new List<int>();
        for (var round = 0; round < 3; round++)
        {
            Enter(3, balls: 99);
            parts.Add(CountParts());
            Assert.Equal((false, false), (EffectFactory.Instance.Object.Find<EffectIdentifier>().Exists(), Game.Cycle.IsWaiting()));
            do
            {
                AwaitShot();
                Shoot();
                Assert.True(Host.StepUntil(() => IsShotAwaited || !Game.Cycle.IsUnderPlay()), Game.Cycle.CurrentCycleName);
            }
            while (Game.Cycle.IsUnderPlay());
            Assert.True(Host.StepUntil(() => UIManager.IsActivated<StageClearPopup>()), "The result doesn't come.");
        }
        Assert.Equal(parts[1], parts[2]);
        Assert.Equal(4, AppDirector.Player!.NextMainStageNo);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_stage_begins_anew_from_its_pause()
    {
        Enter(3);
        AwaitShot();
        var left = Host.Scenes.Active;
        foreach (var button in new[] { "Pause", "Restart", "Start" })
        {
            Host.Tap(Host.Scenes.FindAll<Button>().Find(found => found.Object.Name == button)!.Object);
            Host.Step(Clock.StepsPerSecond);
        }
        Assert.True(Host.StepUntil(() => Host.Scenes.Active != left), "The stage doesn't come again.");
        AwaitShot();
        Assert.Equal((1f, false), (Host.Clock.Scale, Game.Cycle.IsWaiting()));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Whoever_looks_away_while_a_stage_loads_comes_back_to_one_that_runs()
    {
        Enter(3);
        var left = Host.Scenes.Active;
        Choose(3, 20);
        Host.Pause();
        Assert.True(Host.StepUntil(() => Host.Scenes.Active != left));
        var stage = Host.Scenes.Active;
        Host.ChangeFocus(true);
        AwaitShot();
        Assert.Same(stage, Host.Scenes.Active);
    }

    [Fact]
    public void Everybody_hears_of_a_phase_in_the_same_order()
    {
        Enter(3);
        Assert.Equal(
            [typeof(Cell.CellGrid), typeof(MainGameStageManager), typeof(StageClearManager), typeof(GameUIManager), typeof(PopManager),
                typeof(Shooter), typeof(InGameCharacter), typeof(IngameItemManager)],
            Game.Cycle.GameActors.Select(actor => actor.GetType()));
    }

    [Fact]
    public void A_window_may_change_its_size_in_the_middle_of_a_stage()
    {
        Enter(3);
        AwaitShot();
        Host.Display.Resize(new Vector2(500, 1136));
        Host.Step(10);
        var plate = UIManager.GetUI<InGameBubbleArea>()!.Object.FindNamed("NextBubbleHolderPosition")!;
        Assert.True(Vector3.Distance(plate.Transform.Position, Game.Shooter.NextBubbleHolder.Transform.Position) < 0.01f);
        Assert.All(Game.Grid.GetCellList(), cell => Assert.InRange(Camera.Main!.WorldToViewport(cell.Transform.Position).X, 0.05f, 0.95f));
        Shoot();
    }

    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 0)]
    public void What_cannot_be_played_is_told_and_left(bool hasMap, int balls)
    {
        Backend.Answer = call => !hasMap && call.Path == "/api/stage/MAIN/3" ? new Answer(500) : Forward(call);
        Choose(3, balls);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()), "The player is left behind the cover.");
        Host.Tap(Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene));
    }

    private static bool IsShotAwaited => Game.Cycle is { CycleState: CYCLE_STATE.IN_CYCLE, CurrentCycleName: nameof(MainGameManager.WaitForFire) };

    private void Shoot()
    {
        Host.Tap(Camera.Main!.WorldToScreen(Target.Transform.Position));
        Assert.True(Host.StepUntil(() => !IsShotAwaited, 5), "No shot follows the tap.");
    }

    private static void AwaitShot() => Assert.True(Host.Current.StepUntil(() => IsShotAwaited), Game.Cycle.CurrentCycleName);

    /// <summary>Without effects, of which as many are kept as were ever needed at once.</summary>
    private int CountParts() =>
        Host.Scenes.FindAll<Component>(withInactive: true).Count - EffectFactory.Instance.Object.FindAll<Component>(withInactive: true).Count;

    private void Enter(int stage, int balls = 20)
    {
        var left = Host.Scenes.Active;
        Choose(stage, balls);
        Assert.True(Host.StepUntil(() => Host.Scenes.Active != left && SceneManager.State == SceneManager.SceneLoadingState.END), "The stage doesn't come.");
    }

    private static void Choose(int stage, int balls)
    {
        StageManager.SetStageInfo(stage);
        StageManager.RequestStageBalanceInfo(() =>
        {
            StageManager.BalanceInfo!.StageBalance.BallCount = balls;
            HomeEntryPopup.RequestStageStart(_ => Assert.Fail("The stage is refused."));
        });
    }
}
