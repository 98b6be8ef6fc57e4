/*
 * Builds small boards from text drawings, lets the simulated clock run, and checks how bubbles
 * flow into empty cells: whom a cell pulls from, how evenly and fast they move, how they pass
 * warps, and which named paths the grid hands out. A test sets its entries in Signs before it
 * calls Board, which reads them. Most then wait until the grid is changing and step the host by
 * hand, comparing positions after a step. Two characters of a drawing make one column, and a line
 * down is half a cell, so neighbouring columns are offset.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class FlowTests : BoardTest
{
    private const string Fork = "  a\nb   c\n  o";

    /// <summary>The first pull that leads to a bubble which can move.</summary>
    [Theory]
    [InlineData("", 'a')]
    [InlineData("a", 'b')]
    [InlineData("ab", 'c')]
    [InlineData("abc", ' ')]
    public void An_empty_cell_takes_the_bubble_it_prefers(string isFixed, char expected)
    {
        Board(Fork);
        // Zip pairs the cells above the gap with their letters: a straight above at (1, 0), b at
        // upper left (0, 0), c at upper right (2, -1). The cases fix them one after another in
        // that order, so the preference is up, then left, then right.
        var bubbles = new[] { At(1, 0), At(0, 0), At(2, -1) }.Zip("abc").ToDictionary(pair => pair.Second, pair => pair.First.Bubble!);
        foreach (var sign in isFixed) bubbles[sign].Material = new BubbleMaterial { IsFixed = true };
        List<Cell> asked = [];
        // Asked twice with the same list, because what the first search leaves in it must not
        // change the second answer.
        for (var i = 0; i < 2; i++) Assert.Equal(expected != ' ', Cell.IsPathConnectedToRoot(At(1, -1), asked));
        Host.Step(60);
        // With all three fixed the expected sign is a blank, which the dictionary lacks, so the
        // lookup gives null and the cell must still be empty.
        Assert.Equal(bubbles.GetValueOrDefault(expected), At(1, -1).Bubble);
    }

    /// <summary>From cell to cell there is no halt and no leap; where the way bends, the corner is cut a little.</summary>
    [Theory]
    [InlineData("a\n\no\n\no\n\no\n\no")]
    [InlineData("a\n  o\n    o\n\n    o")]
    public void A_long_way_is_one_even_motion(string board)
    {
        Board(board);
        var bubble = Game.Grid.AllBubbles[0];
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        // Read before the motion starts: ParentCell must already name the last cell of the way, or
        // the loop below would stop at a cell in between.
        var goal = bubble.ParentCell!.Transform.Position;

        // Steps start at 1, because the speed is looked up after the step has been made. There is
        // no upper bound, so a bubble that never reaches its goal exactly would hang the test.
        for (var steps = 1; ; steps++)
        {
            var before = bubble.Transform.Position.AsVector2();
            Host.Step();
            var way = Vector2.Distance(before, bubble.Transform.Position.AsVector2());
            // The arriving step is left unmeasured, since it covers just the distance that
            // remained and may be shorter than the lower limit.
            if (bubble.Transform.Position == goal) break;
            var speed = Game.Grid.GetMoveSpeed((float)steps / Clock.StepsPerSecond);
            // GetMoveSpeed takes seconds since the start and is compared with the distance of one
            // step. The 15 percent below leave room for cut corners, where the straight distance
            // is shorter than the way; the 0.1 percent above is for rounding.
            Assert.InRange(way, speed * 0.85f, speed * 1.001f);
        }
    }

    [Fact]
    public void A_shot_into_a_cell_that_is_still_being_filled_stays_there()
    {
        Board("v\n\no\n\no\n\no");
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        // Ten steps in, a bubble from the builder is on its way down the column while the lowest
        // cell gets the shot.
        Host.Step(10);
        var shot = Game.BubbleFactory.BuildBubble();
        At(0, 0).Bubble = shot;
        for (var i = 0; i < 60; i++)
        {
            Host.Step();
            Assert.Equal(At(0, 0).Transform.Position, shot.Transform.Position);
        }
    }

    /// <summary>Each cell takes from the next one round, the last one also from a builder that lies lower.</summary>
    [Fact]
    public void Pulls_that_lead_round_and_upwards_end()
    {
        Signs['1'] = new Unit { TheCellToBring = [Pos3.Up] };
        Signs['2'] = new Unit { TheCellToBring = [Pos3.RightDown] };
        Signs['3'] = new Unit { TheCellToBring = [Pos3.LeftDown, Pos3.RightDown] };
        // The cells form a ring: 1 at (0, 0) takes from 2 above it, 2 at (0, 1) from 3 at (1, 0),
        // and 3 from 1 again. Only 3 has a second source, the builder v at (2, -1), so the search
        // has to leave the ring to find a bubble.
        Board("2\n  3\n1   v");
        Fill();
        Assert.All(new[] { At(0, 0), At(0, 1), At(1, 0) }, cell => Assert.Equal(cell.Transform.Position, cell.Bubble!.Transform.Position));
    }

    [Fact]
    public void A_bubble_sinks_into_a_warp_and_out_of_its_other_end()
    {
        Signs['s'] = new Unit { CellType = Cell.CellType.WARPSTART };
        // The offset counts from the cell that pulls: d at (0, 1) plus (2, -1) gives s at (2, 0).
        Signs['d'] = new Unit { CellType = Cell.CellType.WARPDEST, TheCellToBring = [new Pos3(2, -1)] };
        Board("    a\n\nd   s\n\no");
        var bubble = Game.Grid.AllBubbles[0];
        var (start, end) = (At(2, 0).Transform.Position, At(0, 1).Transform.Position);
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));

        var hasJumped = false;
        var sinking = 0;
        while (bubble.Transform.Position != At(0, 0).Transform.Position)
        {
            var place = bubble.Transform.Position;
            // Once the bubble has the column of the exit it counts as jumped for good, so the next
            // assertion also fails if it ever returns to the entrance column.
            hasJumped |= place.X == end.X;
            if (!hasJumped && place.Y < start.Y) sinking++;
            Assert.Equal(hasJumped ? end.X : start.X, place.X);
            // Before the jump it may sink at most 0.36 below the entrance, after it start at most
            // 0.36 above the exit. The 10 and -10 merely leave the other side open.
            Assert.InRange(place.Y, hasJumped ? -10 : start.Y - 0.36f, hasJumped ? end.Y + 0.36f : 10);
            Host.Step();
        }
        // Long enough to be seen, however fast the flow.
        Assert.InRange(sinking, 3, 10);
        Assert.Equal(Bubble.MOVEPHASE_START, bubble.WarpMovePhase);
    }

    [Fact]
    public void A_spark_shows_which_ends_of_a_warp_belong_together()
    {
        Signs['s'] = new Unit { CellType = Cell.CellType.WARPSTART };
        Signs['d'] = new Unit { CellType = Cell.CellType.WARPDEST, TheCellToBring = [new Pos3(2, -1)] };
        Board("d   s");
        // The spark starts out inactive, so a search without inactive objects would miss it.
        var spark = At(0, 0).Object.FindNamed("Spark", withInactive: true)!;
        Assert.True(Host.StepUntil(() => spark.IsActive, 10 * Clock.StepsPerSecond));
        Assert.Equal(At(2, -1).Transform.Position, spark.Transform.Position);
        Assert.True(Host.StepUntil(() => spark.Transform.Position == At(0, 0).Transform.Position, Clock.StepsPerSecond));
    }

    [Fact]
    public void Nothing_is_allocated_on_the_way()
    {
        Board("a   b   c\n  d   e\no   o   o\n  o   o\no   o   o\n  o   o\no   o   o\n  o   o\no   o   o");
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        // These two steps lie outside the count, so what is allocated once at the start of the
        // flow does not fail the test.
        Host.Step(2);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(5);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_chain_reaction_gathers_speed()
    {
        Board("v\n\n?\n\n?\n\n?\n\n?\n\n?");
        Host.Step(Clock.StepsPerSecond);
        // The times are whole steps, so each comparison needs a gain of at least one step. From 20
        // combos to 30 nothing more is gained: the speed has reached its limit.
        Assert.Equal([true, true], new[] { FallAt(combos: 1) > FallAt(combos: 4), FallAt(combos: 4) > FallAt(combos: 7) });
        Assert.Equal(FallAt(combos: 20), FallAt(combos: 30));

        int FallAt(int combos)
        {
            // Emptying the lowest cell makes the column above move down by one. The phase is
            // played to its end, which fills the cell again for the next call.
            At(0, 0).PickBubbleIgnorePickable()!.RemoveSelfWithoutMissionUpdate(0);
            Game.Pops.ComboCount = combos;
            var start = Host.Clock.Step;
            Play(Game.Cycle.Do(Game.Cycle.ArrangeBubble));
            return (int)(Host.Clock.Step - start);
        }
    }

    /// <summary>Whoever walks a way of the map asks for it: a bubble that stands at its beginning, or a kind of cell.</summary>
    [Fact]
    public void A_named_way_belongs_to_what_lies_where_it_begins()
    {
        // The hole's path is listed first in the template, yet GetFirstBubbleMovePath must return
        // the second one, because no bubble stands where the first begins.
        List<Pos3> ofBubble = [Pos3.Up, Pos3.Zero], ofHole = [Pos3.Zero, Pos3.Up];
        Map.Templates.Add(new Template
        {
            CellPathList = [new CellMovePathInfo { PathList = ofHole }, new CellMovePathInfo { PathList = ofBubble }],
            Units = [new Unit { CellType = Cell.CellType.INVISIBLE }, new Unit { Pos = Pos3.Up, Bubbles = [new QuentaStage_Bubble()] }],
        });
        Begin();
        Assert.Equal(ofBubble, Game.Grid.GetBubbleMovePath(At(0, 1).Bubble!));
        Assert.Equal(ofBubble, Game.Grid.GetFirstBubbleMovePath());
        Assert.Equal(ofHole, Game.Grid.GetAnotherMovePath(Cell.CellType.INVISIBLE));
        Assert.Null(Game.Grid.GetAnotherMovePath(Cell.CellType.NONE));
    }
}
