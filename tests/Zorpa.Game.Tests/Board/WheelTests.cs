/*
 * Wheels are cells that DoWheelMove carries one place further along a path of the map, together
 * with the bubbles they hold. The local Begin writes a template with one loop and some wheels into
 * Map and then starts the game through BoardTest. The tests follow the wheels both in the grid,
 * through GetCell, and on the screen, through their transforms and animations.
 */
namespace Zorpa.Tests;

public sealed class WheelTests : BoardTest
{
    /// <summary>Up, to the right, down and back.</summary>
    private static readonly Pos3[] Round = [Pos3.Zero, Pos3.Up, Pos3.Up + Pos3.RightUp, Pos3.RightUp];

    [Fact]
    public void Wheels_travel_along_their_loop_like_gears()
    {
        Begin(Round, Round[0], Round[2]);
        var (right, left) = (WheelAt(Round[0]), WheelAt(Round[2]));
        var bubble = right.Bubble!;
        for (var turn = 1; turn <= 5; turn++)
        {
            // The list is emptied before each turn, so the count below tells of this turn alone.
            Game.Grid.ChangedCellList.Clear();
            Play(Game.Grid.DoWheelMove());

            // The wheels start two places apart on a loop of four and stay so: after turn 3 they
            // are at places 3 and 1, after turn 5 at 1 and 3.
            Assert.Equal([right, left], [WheelAt(Round[turn % 4]), WheelAt(Round[(turn + 2) % 4])]);
            // A wheel must leave no entry behind at its old place.
            Assert.Equal(2, Game.Grid.CellMap.Count);
            Assert.Equal(2, Game.Grid.ChangedCellList.Distinct().Count());
            Assert.Equal(right.Transform.Position, bubble.Transform.Position);
            // There are four turning clips, so the fifth turn begins again with the first. The two
            // wheels play opposite directions.
            var number = turn == 5 ? 1 : turn;
            Assert.True(right.IsCurrentAnimationName($"Turn_R{number}") && left.IsCurrentAnimationName($"Turn_L{number}"));
        }
    }

    [Fact]
    public void A_wheel_vanishes_at_a_gap_and_comes_back_behind_it()
    {
        var (first, last) = (Pos3.Zero, Pos3.Up * 4);
        Begin([first, last], last);
        var wheel = WheelAt(last);
        // The turn is started without waiting for its end, because the jump has to be seen
        // halfway: after 10 steps the wheel is still at the old place, after 20 it is at the new
        // one, with nothing in between.
        var turn = Util.Run(Game.Grid.DoWheelMove())!;
        Host.Step(10);
        Assert.Equal(last.ToVector3(), wheel.Transform.LocalPosition);
        Host.Step(10);
        Assert.Equal(first.ToVector3(), wheel.Transform.LocalPosition);
        Assert.True(wheel.IsCurrentAnimationName("Appear_R1"));
        Host.StepUntil(() => !turn.IsRunning);
        Assert.Equal(wheel, WheelAt(first));
    }

    [Fact]
    public void A_wheel_without_a_loop_stays()
    {
        Begin(Round, Round[0]);
        var stray = QuentaResources.Cell(Cell.CellType.WHEELS)!;
        stray.Pos3 = Pos3.Down;
        // The wheel is added by hand, since Check refuses a map that has a wheel without a loop.
        // Its place is set beforehand, as the grid finds cells by it.
        Game.Grid.Add(stray);
        Play(Game.Grid.DoWheelMove());
        Assert.Equal(stray, Game.Grid.GetCell(Pos3.Down));
        Assert.Equal(Pos3.Down.ToVector3(), stray.Transform.LocalPosition);
    }

    [Fact]
    public void A_later_grid_waits_unseen_with_its_loops()
    {
        // This template goes in before the one that Begin adds, which makes the wheels part of the
        // second grid.
        Map.Templates.Add(new Template { Units = [new Unit()] });
        Begin([Pos3.Zero, Pos3.Up, Pos3.Up * 2], Pos3.Zero);
        Assert.Equal(Cell.CellType.NONE, Assert.Single(Game.Grid.Object.FindAll<Cell>()).Type);

        Game.Grid.GoNextGrid();
        var ropes = Game.Grid.Object.FindAll<WheelsRopeCell>();
        // The way back from the third place to the first spans two cells, so this loop has one
        // gap, and one of its three ropes plays Default.
        Assert.Equal([false, false, true], ropes.Select(rope => rope.IsCurrentAnimationName("Default")));
        Assert.True(WheelAt(Pos3.Zero).Object.IsActiveInTree);
    }

    private static WheelsCell WheelAt(Pos3 place) => Assert.IsType<WheelsCell>(Game.Grid.GetCell(place));

    /// <summary>
    /// The template is added behind those already in Map, and each wheel holds one bubble.
    /// </summary>
    private void Begin(Pos3[] loop, params Pos3[] wheels)
    {
        Map.Templates.Add(new Template
        {
            CellPathList = [new CellMovePathInfo { PathList = [.. loop] }],
            Units = [.. wheels.Select(place => new Unit
            {
                Pos = place,
                CellType = Cell.CellType.WHEELS,
                Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_A }],
            })],
        });
        Begin();
    }
}
