/*
 * Plays stages from loading to result against the real server, by taps and steps of the host.
 * Enter asks for a stage and waits until its scene has replaced the last one; AwaitShot and Shoot
 * then take turns with the play cycle. Most waits go through Host.StepUntil, whose false result
 * fails the test, often with the name of the cycle that was stuck.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Whole stages as players have them: scene, screens, server and a finger.</summary>
public sealed class StageTests : WholeStageTest
{
    [Fact]
    public void A_stage_is_won_with_a_finger_and_leaves_nothing_to_the_next()
    {
        var parts = new List<int>();
        // Three rounds are needed: the first count is not compared, and the second and third must
        // be equal, so a stage that leaves objects behind shows up as a higher number.
        for (var round = 0; round < 3; round++)
        {
            Enter(balls: 99);
            parts.Add(CountParts());
            Assert.Equal((false, false), (EffectFactory.Instance.Object.Find<EffectIdentifier>().Exists(), Game.Cycle.IsWaiting()));
            do
            {
                AwaitShot();
                Shoot();
                // After a shot either the next one is awaited or play is over. Waiting for the
                // next shot alone would hang on the winning one.
                Assert.True(Host.StepUntil(() => Shot.IsAwaited || !Game.Cycle.IsUnderPlay()), Game.Cycle.CurrentCycleName);
            }
            while (Game.Cycle.IsUnderPlay());
            Assert.True(Host.StepUntil(() => UIManager.IsActivated<StageClearPopup>()), "The result doesn't come.");
        }
        Assert.Equal(parts[1], parts[2]);
        Assert.Equal(Stage + 1, AppDirector.Player!.NextMainStageNo);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_win_with_few_balls_left_is_no_worry_and_its_board_stays_until_the_result_covers_it()
    {
        Enter(balls: 3);
        AwaitShot();
        Game.Cycle.GoWin();
        Assert.True(Host.StepUntil(UIManager.IsActivated<StageClear>));
        var moods = new HashSet<string?>();
        // Goes one step at a time to catch every mood on the way, even one that lasts a single
        // step.
        for (var steps = 0; !UIManager.IsActivated<StageClearPopup>(); steps++)
        {
            Assert.True(steps < 60 * Clock.StepsPerSecond, "The result doesn't come.");
            moods.Add(Game.Character.GetBody().Object.Need<Animator>().State);
            Host.Step();
        }
        Assert.True(Game.Grid.Object.IsActive);
        Assert.Contains("In_Happy", moods);
        Assert.DoesNotContain(moods, mood => mood!.Contains("Danger"));
    }

    [Fact]
    public void A_stage_begins_anew_from_its_pause()
    {
        Enter();
        AwaitShot();
        // Kept to tell the restarted stage from this one, since both are the same kind of scene.
        var left = Host.Scenes.Active;
        foreach (var button in new[] { "Pause", "Restart", "Start" })
        {
            Host.Tap(Host.Scenes.FindAll<Button>().Find(found => found.Object.Name == button)!.Object);
            // Gives the tapped button a second to bring up the screen that has the next one.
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
        Enter();
        var left = Host.Scenes.Active;
        Choose();
        // The pause comes while the new scene is still loading, and the load has to finish all the
        // same.
        Host.Pause();
        Assert.True(Host.StepUntil(() => Host.Scenes.Active != left));
        var stage = Host.Scenes.Active;
        Host.ChangeFocus(true);
        AwaitShot();
        // The return of the focus must not load the stage a second time.
        Assert.Same(stage, Host.Scenes.Active);
    }

    [Fact]
    public void Everybody_hears_of_a_phase_in_the_same_order()
    {
        Enter();
        // The order is part of what is checked: an actor registered earlier or later fails this
        // even if the set is the same.
        Assert.Equal(
            [typeof(Cell.CellGrid), typeof(MainGameStageManager), typeof(StageClearManager), typeof(GameUIManager), typeof(PopManager),
                typeof(Shooter), typeof(InGameCharacter), typeof(IngameItemManager)],
            Game.Cycle.GameActors.Select(actor => actor.GetType()));
    }

    [Fact]
    public void A_window_may_change_its_size_in_the_middle_of_a_stage()
    {
        Enter();
        AwaitShot();
        // Also when it stands still.
        Host.Clock.Scale = 0;
        // The clock's scale is 0 here, so the layout has to follow the new size without game time
        // passing.
        Host.Display.Resize(new Vector2(500, 1136));
        Host.Step(2);
        var plate = UIManager.GetUI<InGameBubbleArea>()!.Object.FindNamed("NextBubbleHolderPosition")!;
        Assert.True(Vector3.Distance(plate.Transform.Position, Game.Shooter.NextBubbleHolder.Transform.Position) < 0.01f);
        Assert.All(Game.Grid.GetCellList(), cell => Assert.InRange(Camera.Main!.WorldToViewport(cell.Transform.Position).X, 0.05f, 0.95f));
        // The shot below needs game time again.
        Host.Clock.Scale = 1;
        Shoot();
    }

    private void Shoot()
    {
        // The tap has to be taken within five steps, after which no shot is awaited any more.
        Shot.Make();
        Assert.True(Host.StepUntil(() => !Shot.IsAwaited, 5), "No shot follows the tap.");
    }

    private static void AwaitShot() => Assert.True(Host.Current.StepUntil(() => Shot.IsAwaited), Game.Cycle.CurrentCycleName);

    /// <summary>Without effects, of which as many are kept as were ever needed at once.</summary>
    private int CountParts() =>
        Host.Scenes.FindAll<Component>(withInactive: true).Count - EffectFactory.Instance.Object.FindAll<Component>(withInactive: true).Count;

    private void Enter(int balls = 20)
    {
        var left = Host.Scenes.Active;
        Choose(stage => stage.StageBalance.BallCount = balls);
        // At first the scene before is still active, so the wait asks for another scene as well as
        // for the end of loading.
        Assert.True(Host.StepUntil(() => Host.Scenes.Active != left && SceneManager.State == SceneManager.SceneLoadingState.END), "The stage doesn't come.");
    }
}
