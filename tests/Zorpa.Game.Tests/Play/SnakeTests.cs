/*
 * Lets the boss creep along a way of seven cells and checks its State, Life and ParentCells after
 * waits, hits, pauses and a continue. The constructor lays the way and the SnakeValues, and a test
 * that needs others changes them before Begin. Begin draws the board and, unless told otherwise,
 * calls OnReady, without which the boss stays in WAIT. Wait turns seconds into host steps, so the
 * places follow from the times: a new cell is taken halfway through each ten seconds.
 */
using static Zorpa.Snake;

namespace Zorpa.Tests;

/// <summary>A boss with ten seconds for each of the five cells from its burrow to the last one before the pot.</summary>
public sealed class SnakeTests : BoardTest
{
    private const int SecondsToPot = 50;
    private readonly SnakeStageManager _stage;

    public SnakeTests()
    {
        _stage = new SceneObject("Stage").Add<SnakeStageManager>();
        Signs['x'] = new Unit { CellType = Cell.CellType.INVISIBLE };
        Paths.Add(new CellMovePathInfo { PathList = [.. Enumerable.Range(0, 7).Select(i => new Pos3(1, -i))] });
        // The bomb damages differ from one another and from the 1 of a pop, so the life that is
        // left tells which value was used.
        Balance.SnakeValues = """
            { "SnakeLife": 20, "SnakeDamageAroundPop": 1, "SnakeDamage4Bomb": 2, "SnakeDamage5Bomb": 3, "SnakeDamage6Bomb": 4, "SnakeDamage7Bomb": 5, "SnakeTime": 50, "SnakeUpTime": 15 }
            """;
    }

    private Snake Boss => Host.Scenes.Find<Snake>()!;

    [Fact]
    public void It_sets_out_with_the_first_turn_and_is_at_the_pot_when_its_time_is_up()
    {
        Begin(isCreeping: false);
        Wait(5);
        Assert.Equal((MoveState.WAIT, 1), (Boss.State, Boss.ParentCells.Count));
        Boss.OnReady();
        // Four seconds are short of the halfway point at five, so it still lies on one cell; two
        // more take it past.
        Wait(4);
        Assert.Single(Boss.ParentCells);
        // Nearer to the next cell than to the last one.
        Wait(2);
        Assert.Equal(2, Boss.ParentCells.Count);
        // Six seconds have gone since OnReady, so this stops 0.1 before the end, and the next wait
        // goes 0.1 beyond it.
        Wait(SecondsToPot - 6 - 0.1f);
        Assert.True(Game.Cycle.IsGameStatePlay());
        Wait(0.2f);
        Assert.Equal((true, 6), (Game.Cycle.IsContinue(), Boss.ParentCells.Count));
        Assert.Empty(Logged);
    }

    /// <summary>However often it is thrown back, it needs as long for the same way again.</summary>
    [Fact]
    public void A_bomb_throws_it_back_by_the_same_way_each_time()
    {
        Begin();
        Wait(24);
        for (var i = 0; i < 3; i++)
        {
            // At 24 seconds of its way the hit takes 15 off, which leaves 9 and so two cells.
            // Waiting 15 seconds brings it back to about 24 for the next round.
            Hit(BubbleType.MiniBomb);
            Assert.Equal(MoveState.UP, Boss.State);
            // 15 seconds of its way, twenty times as fast.
            Wait(0.8f);
            Assert.Equal((MoveState.DOWN, 2), (Boss.State, Boss.ParentCells.Count));
            Wait(15);
        }
        // Each round creeps about 0.05 seconds further, as the throw takes 0.75 of the 0.8 waited.
        // Three rounds make 0.15, so this wait ends at about 49.85 and the next at 50.25.
        Wait(SecondsToPot - 24 - 0.3f);
        Assert.True(Game.Cycle.IsGameStatePlay());
        Wait(0.4f);
        Assert.True(Game.Cycle.IsContinue());
    }

    /// <summary>Each touches several cells of it.</summary>
    [Theory]
    [InlineData(BubbleType.MiniBomb, 2)]
    [InlineData(BubbleType.MediumBomb, 3)]
    [InlineData(BubbleType.BigBomb, 4)]
    [InlineData(BubbleType.CrossBomb, 4)]
    [InlineData(BubbleType.MegaBomb, 5)]
    public void A_bomb_hurts_it_once(BubbleType type, int damage)
    {
        Begin();
        Wait(35);
        var cell = At(0, 1);
        // The cell beside the way is emptied first, so that the bomb is the only bubble there when
        // the hammer sets it off.
        Game.Grid.PickAllBubblesAt(cell.Pos3);
        cell.PushBubble(Game.BubbleFactory.BuildBubble(type));
        cell.UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal((20 - damage, MoveState.UP), (Boss.Life, Boss.State));
        // Nothing takes the way off the board.
        Assert.Equal(7, Game.Grid.GetBubbleByType(BubbleType.SnakePopTrigger).Count);
        Assert.Empty(Logged);
    }

    [Fact]
    public void What_pops_beside_it_hurts_it_once_for_each_group()
    {
        Begin();
        Wait(35);
        Pop(0, 1, 2);
        // Three bubbles in one group cost one life, 20 to 19, and unlike a bomb they do not throw
        // it back.
        Assert.Equal((19, MoveState.DOWN), (Boss.Life, Boss.State));
        SNAKE_DAMAGE_MULTIPLIER = 2.5f;
        Pop(0, 1);
        // One damage times 2.5 takes off 2, from 19 to 17, so the half is not counted.
        Assert.Equal(17, Boss.Life);

        // Fills the given cells of the left column, picks the bubbles up again as one matched
        // group and plays the Pop phase on it.
        void Pop(params int[] heights)
        {
            foreach (var height in heights) At(0, height).PushBubble(Game.BubbleFactory.BuildBubble(Id('a'), BubbleType.Normal, null));
            Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [.. heights.Select(height => Game.Grid.PickBubbleAt(At(0, height).Pos3))], PopType.Matching3));
            Play(Game.Cycle.Do(Game.Cycle.Pop));
            Boss.OnArrange();
        }
    }

    /// <summary>They hurt it first, by the friend that they take beside it.</summary>
    [Fact]
    public void A_bomb_that_sweets_set_off_hurts_it_too()
    {
        Begin();
        Wait(35);
        Put(At(0, 0), BubbleType.Candybox);
        Put(At(0, 2), BubbleType.MiniBomb);
        At(0, 0).UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        // The pop costs 1 and the MiniBomb 2, so 20 becomes 17; the bomb also throws it back.
        Assert.Equal((17, MoveState.UP), (Boss.Life, Boss.State));

        static void Put(Cell cell, BubbleType type)
        {
            Game.Grid.PickAllBubblesAt(cell.Pos3);
            cell.PushBubble(Game.BubbleFactory.BuildBubble(type));
        }
    }

    [Theory]
    [InlineData("pause stop resume go")]
    [InlineData("pause stop go resume")]
    [InlineData("stop pause resume go")]
    [InlineData("stop pause go resume")]
    public void It_creeps_on_when_both_the_pause_and_the_stopped_time_are_over(string order)
    {
        Begin();
        var steps = order.Split(' ');
        foreach (var step in steps)
        {
            // Before every step but the first it must still be held, whichever of the two holds
            // was lifted first.
            Assert.True(step == steps[0] || Boss.State is MoveState.SUSPEND or MoveState.GAME_PAUSE);
            Action act = step switch { "pause" => _stage.OnGamePause, "resume" => _stage.OnGameResume, "stop" => Boss.TimeStop, _ => Boss.TimeResume };
            act();
            // Twelve seconds would take it to a second cell, so any creeping during a hold would
            // show in the count below.
            if (step != steps[^1]) Wait(12);
        }
        Assert.Single(Boss.ParentCells);
        Wait(12);
        Assert.Equal(2, Boss.ParentCells.Count);
    }

    [Fact]
    public void It_still_lies_on_all_its_cells_when_the_board_is_restored()
    {
        Begin();
        Wait(35);
        foreach (var cell in Game.Grid.GetGridInfos()) Game.Grid.Restore(cell);
        // The cells are compared as sets, because their order may differ after the restoring.
        Assert.Equal(Boss.ParentCells, Game.Grid.GetAllObjectAttachedCells(OnCellObjectType.Boss), (a, b) => a.ToHashSet().SetEquals(b));
        Assert.Equal(7, Game.Grid.GetBubbleByType(BubbleType.SnakePopTrigger).Count);
    }

    /// <summary>The player sees it fall apart before anything else happens.</summary>
    [Fact]
    public void Without_life_it_is_beaten_and_the_stage_is_won()
    {
        Begin();
        Wait(35);
        Boss.TakeDamage(50, BubbleType.Normal, [], isCounted: true);
        // 50 is more than the 20 it has, and Life stops at 0. The win is settled at once, but the
        // cycle waits while the boss falls apart.
        Assert.Equal((0, true, true), (Boss.Life, Game.Cycle.IsWin(), Game.Cycle.IsWaiting()));
        Wait(5);
        Assert.Equal((false, 4), (Game.Cycle.IsWaiting(), Boss.ParentCells.Count));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_continue_takes_it_back_by_as_many_cells_as_were_bought()
    {
        Begin();
        Wait(SecondsToPot + 1);
        // The number added here is the number of cells it goes back: from 6 at the pot to 3. It is
        // set before OnGameContinue, which starts the way back.
        _stage.AddBallCount(3);
        Game.Cycle.GoPlay();
        _stage.OnGameContinue();
        Assert.Equal((true, true), (_stage.IsWaitForStageObject(), Game.Cycle.IsWaiting()));
        Assert.True(Host.StepUntil(() => !Game.Cycle.IsWaiting()));
        Wait(0.8f);
        Assert.Equal((MoveState.DOWN, 3, false), (Boss.State, Boss.ParentCells.Count, _stage.IsWaitForStageObject()));
    }

    [Theory]
    [InlineData("", 5, 50, 0)]
    [InlineData("""{ "SnakeLife": 0, "SnakeTime": 0, "SnakeDamage4Bomb": 3 }""", 5, 50, 3)]
    [InlineData("""{ "SnakeLife": 7, "SnakeTime": 9 }""", 7, 9, 0)]
    public void A_stage_that_leaves_out_its_life_or_time_has_the_usual_ones(string values, int life, int time, int bombDamage)
    {
        Balance.SnakeValues = values;
        Begin();
        Assert.Equal((life, life, time, bombDamage), (Boss.Life, SNAKE_LIFE, SNAKE_TIME, SNAKE_DAMAGE_4BOMB));
    }

    [Fact]
    public void A_way_without_room_for_it_is_told()
    {
        // Two of the seven cells remain, one fewer than the boss needs.
        Paths[0].PathList!.RemoveRange(2, 5);
        Begin();
        Assert.Contains("The boss needs a way of at least 3 cells", Assert.Single(Logged));
    }

    private void Begin(bool isCreeping = true)
    {
        // Six rows with an x each and the last x below make seven cells, as many as the way has.
        var rows = Enumerable.Range(0, 6).Select(i => i % 2 == 0 ? "  x\nb   c\n" : "  x\nd   e\n");
        Board(string.Concat(rows) + "  x");
        // The search may find no boss, as when the way is too short, and then there is nothing to
        // set out.
        if (isCreeping) Host.Scenes.Find<Snake>()?.OnReady();
    }

    /// <summary>
    /// Gives the bubble of its last cell as the one that was hit.
    /// </summary>
    private void Hit(BubbleType type) => Boss.TakeDamage(1, type, [Boss.ParentCells[^1].Bubble!], isCounted: true);

    /// <summary>
    /// Rounds before the cast, which would otherwise cut a product just below a whole number to one
    /// step too few.
    /// </summary>
    private void Wait(float seconds) => Host.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));
}
