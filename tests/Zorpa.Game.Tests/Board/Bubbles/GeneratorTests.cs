/*
 * Checks bubbles that put others on the board when their last life is lost. Generate brings a
 * bubble into that state and runs a generator on it; the new ones then fly to cells taken from
 * ReservedPos first and from a search after that. Until they have landed the cycle waits, and each
 * landing marks its cell as changed. Having lists the cells that hold a given type, for
 * comparison.
 */
namespace Zorpa.Tests;

/// <summary>Bubbles that come out of bubbles.</summary>
public sealed class GeneratorTests : GoalTest
{
    private readonly LifeGenerateBubble _generator = new() { GenerateBubbleType = BubbleType.Milk, GenerateCount = 3, GenerateSpeed = 1 };

    [Fact]
    public void Only_friends_whom_nobody_asks_for_make_room()
    {
        Signs['m'] = Holding(BubbleType.Box);
        Ask("""
              o   i   a
            a   b   m   c
            """, ("Wenri", 5));
        Generate(_generator, At(0, 0));
        // Three are asked for, but only b and c may give way, so two come. The count is an upper
        // limit.
        Assert.Equal([At(2, -1), At(6, -3)], Having(BubbleType.Milk));
        // The new bubble takes the place of the old one instead of lying on top of it.
        Assert.All(Having(BubbleType.Milk), cell => Assert.Single(cell.GetBubbles()));
    }

    [Fact]
    public void The_phase_waits_for_every_generation_and_searches_where_it_landed()
    {
        Ask("a   b   c   d");
        _generator.GenerateCount = 1;
        Game.Grid.ChangedCellList.Clear();
        foreach (var x in (int[])[2, 6])
        {
            // Reserving the place steers each single bubble: x of 2 and 6 gives the cells (2, -1)
            // and (6, -3).
            LifeGenerateBubble.ReservedPos.Add(At(x, -x / 2).Pos3);
            Generate(_generator, At(0, 0));
        }
        var (near, far) = (At(2, -1), At(6, -3));
        // Both start from the same cell, so this is how many seconds later the far one lands.
        var flight = System.Numerics.Vector3.Distance(near.Transform.Position, far.Transform.Position) / _generator.GenerateSpeed;
        // Cleared again so that only landings can add cells from here on.
        Game.Grid.ChangedCellList.Clear();
        Assert.True(Host.StepUntil(() => Game.Grid.ChangedCellList.Contains(near)));
        Assert.Equal((true, false), (Game.Cycle.IsWaiting(), Game.Grid.ChangedCellList.Contains(far)));
        Host.Step((int)(flight * 60) + 2);
        Assert.Equal((false, true), (Game.Cycle.IsWaiting(), Game.Grid.ChangedCellList.Contains(far)));
        Assert.Equal(far.Transform.Position, far.Bubble!.Transform.Position);
    }

    [Fact]
    public void They_look_where_they_fly_until_they_have_landed()
    {
        Ask("a   b   c");
        (_generator.HaveAnimation, _generator.LookForward) = (true, true);
        Generate(_generator, At(2, -1));
        // From the middle one flies left and has to turn, while the one to the right keeps its
        // rotation.
        Assert.Equal([(false, true), (true, true)], Having(BubbleType.Milk).ConvertAll(Flight));
        Assert.True(Host.StepUntil(() => !Game.Cycle.IsWaiting()));
        Assert.Equal([(true, false), (true, false)], Having(BubbleType.Milk).ConvertAll(Flight));

        static (bool LooksRight, bool Moves) Flight(Cell cell) =>
            (cell.Bubble!.Transform.LocalRotation.IsIdentity, cell.Bubble.IsCurrentAnimationName("Move"));
    }

    [Fact]
    public void Reserved_places_come_first_and_are_used_once()
    {
        Ask("v   o   a   b   c", ("Wenri", 1));
        // The second one is no place of this board.
        LifeGenerateBubble.ReservedPos.AddRange(At(6, -3).Pos3, new Pos3(1, 5), At(2, -1).Pos3);
        Generate(_generator, At(8, -4));
        // The two valid places are used, the one off the board is skipped, and the third bubble
        // finds (4, -2) by search.
        Assert.Equal([At(2, -1), At(4, -2), At(6, -3)], Having(BubbleType.Milk));
        // The list is static, so a place left in it would steer the next generation.
        Assert.Empty(LifeGenerateBubble.ReservedPos);
    }

    [Fact]
    public void A_stage_that_is_won_needs_no_more()
    {
        Ask("a   b   c", ("Pesko", 1));
        Report("Pesko");
        Generate(_generator, At(0, 0));
        // With the goal reached nothing is generated, and the cycle must not wait for a landing
        // that never comes.
        Assert.Equal((false, 0), (Game.Cycle.IsWaiting(), Having(BubbleType.Milk).Count));
    }

    [Fact]
    public void What_a_skill_strikes_generates_when_the_blow_is_seen()
    {
        Ask("a   b   c");
        var generator = new LifeGenerateBubbleWithDelay { GenerateBubbleType = BubbleType.Milk, GenerateCount = 1, GenerateSpeed = 100 };
        Generate(generator, At(0, 0), delay: 0.5f);
        // The delay of 0.5 seconds is 30 steps. Just before it nothing is there, and only the wait
        // for skills is on, not the general one.
        Host.Step(29);
        Assert.Equal((false, true, 0), (Game.Cycle.IsWaiting(), Game.Cycle.IsSkillArrangeWaiting(), Having(BubbleType.Milk).Count));
        Host.Step(3);
        Assert.Single(Having(BubbleType.Milk));
        Assert.True(Host.StepUntil(() => !Game.Cycle.IsSkillArrangeWaiting()));
    }

    [Theory]
    [InlineData(BubbleType.Milk, "Milk", 1)]
    [InlineData(BubbleType.Ice, "Ice Normal", 0)]
    public void What_gives_a_cell_its_colour_replaces_all_that_lies_there(BubbleType type, string stack, int counted)
    {
        Ask("b   a   c", ("Pesko", 5));
        var bubble = At(0, 0).Bubble!;
        bubble.Life = 0;
        new RangeGenerateBubble { BubbleType = type, Range = 2, Count = 1 }.DoAction(bubble, []);
        // Milk clears the cell, and the bubble it replaces counts for the goal. Ice lies over the
        // normal one, which stays and doesn't count.
        Assert.Equal(stack, string.Join(' ', At(2, -1).GetBubbles().Select(each => each.BubbleType)));
        Assert.Equal((3, counted), (bubble.Life, Goals.GetChecker("Pesko")!.Current));
    }

    /// <summary>The bubble has just lost its last life, and left its cell.</summary>
    private static void Generate(LifeGenerator generator, Cell cell, float delay = 0)
    {
        // A cell emptied by an earlier call gets a new bubble, so a test can generate from the
        // same place twice.
        var bubble = cell.PickBubbleIgnorePickable() ?? Game.BubbleFactory.BuildBubble();
        bubble.Attach(cell.Object);
        bubble.Life = 0;
        generator.DoAction(bubble, [delay]);
    }

    /// <summary>From left to right.</summary>
    private static List<Cell> Having(BubbleType type) =>
        [.. Game.Grid.AllCells.Where(cell => cell.BubbleType == type).OrderBy(cell => cell.Pos3.x)];
}
