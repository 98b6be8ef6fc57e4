/*
 * Lets PackMan bubbles follow a laid route turn by turn and checks where they stand, what they
 * have eaten and which pieces of their way are seen. Stroll adds a straight route to Paths before
 * it draws the board, and GoOn plays the two phases that end a turn and returns Places. Tests thus
 * compare a list of GoOn calls with a list of places. Between turns they use the stage manager or
 * a skill to send a walker back or to change the cells ahead.
 */
namespace Zorpa.Tests;

/// <summary>Who strolls over the board, and what becomes of it.</summary>
public sealed class PathWalkerTests : BoardTest
{
    private readonly PackManStageManager _stage;

    public PathWalkerTests()
    {
        _stage = new SceneObject("Stage").Add<PackManStageManager>();
        Signs['w'] = Holding(BubbleType.PackMan);
        Signs['1'] = Holding(BubbleType.MiniBomb);
        // A blue bubble under a leaf of value 2. When it is given back, the tests read it as sign
        // b with a leaf whose Life is 2.
        Signs['l'] = new Unit
        {
            Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_B }],
            OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf, Value = 2 }],
        };
    }

    /// <summary>Where the walkers are, as <see cref="BoardTest.At"/> counts.</summary>
    private static string Places =>
        string.Join(' ', Game.Grid.GetBubbleByType(BubbleType.PackMan).Select(walker => $"{walker!.Pos3.x},{walker.Pos3.z}").Order());

    private static IEnumerable<BaseAnimatingSprite> WayPieces => Game.Grid.Object.FindAll<BaseAnimatingSprite>()
        .Where(piece => piece.Object.Name.StartsWith("Ingame_CellEaterPath", StringComparison.Ordinal));

    [Fact]
    public void It_eats_a_cell_a_turn_until_its_way_ends()
    {
        Stroll("a\n\nl\n\nw", Pos3.Up, 3);
        // The route has the cells 0,0 to 0,2, so the third turn finds no further cell and the
        // walker stays.
        Assert.Equal(["0,1", "0,2", "0,2"], [GoOn(), GoOn(), GoOn()]);
        Assert.Equal((Cell.CellType.NONE, Cell.CellType.INVISIBLE, Cell.CellType.INVISIBLE), (At(0, 0).Type, At(0, 1).Type, At(0, 2).Type));
        Assert.Equal((false, true), (At(0, 1).HasBubble(), At(0, 2).Bubble!.Object.IsActiveInTree));
        Assert.Empty(Game.Grid.AllOnCellObjects);
        // The end of the way is still seen below it.
        Host.Step(30);
        Assert.Single(WayPieces);
    }

    [Fact]
    public void A_bomb_in_its_stomach_costs_it_a_turn()
    {
        Stroll("a\n\n1\n\nw", Pos3.Up, 3);
        // The first turn takes it onto the bomb's cell 0,1, the second is lost there, and the
        // third takes it on to 0,2.
        Assert.Equal(["0,1", "0,1", "0,2"], [GoOn(), GoOn(), GoOn()]);
    }

    [Fact]
    public void It_gives_back_what_it_ate_last_and_stands_where_it_stood_before()
    {
        Stroll("c\n\nl\n\na\n\nw", Pos3.Up, 4);
        // Nothing is eaten yet, so this must leave the walker at its start.
        _stage.Vomit(1);
        Assert.Equal(("0,0", false), (Places, _stage.ExistBubbleInStomach()));
        for (var i = 0; i < 3; i++) GoOn();

        // After three turns it stands on 0,3 with three cells eaten. Giving back two puts it on
        // 0,1 and fills 0,2 with b and 0,3 with c; the a from 0,1 stays eaten, and the walker's
        // own cell shows as a blank.
        _stage.Vomit(2);
        _stage.RedrawEaterPath();
        Host.Step();
        Assert.Equal("0,1", Places);
        Assert.Equal(" bc", string.Concat(Enumerable.Range(1, 3).Select(z => Sign(At(0, z).BubbleID))));
        Assert.Equal((2, true), (At(0, 2).TopObject!.Life, At(0, 2).TopObject!.Object.IsActiveInTree));
        Assert.Equal(3, WayPieces.Count());
        Assert.Equal("0,2", GoOn());
    }

    [Fact]
    public void Two_of_them_make_way_for_each_other()
    {
        // Both routes lead through one cell, which Places shows as 1,0. In the first turn one
        // walker enters it while the other waits on 2,-1; in the second the first goes on to 1,1
        // and the other follows into the middle.
        Paths.Add(new CellMovePathInfo { PathList = [new Pos3(0, 0), new Pos3(1, -1), new Pos3(1, -2)] });
        Paths.Add(new CellMovePathInfo { PathList = [new Pos3(2, -1), new Pos3(1, -1), new Pos3(1, 0)] });
        Board("""
              b
            a   c
              d
            w   w
              a
            """);
        Assert.Equal(["1,0 2,-1", "1,0 1,1", "1,-1 1,1"], [GoOn(), GoOn(), GoOn()]);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Whoever_takes_it_off_the_board_on_its_way_stops_nothing()
    {
        Stroll("a\n\nb\n\nw", Pos3.Up, 3);
        var walker = At(0, 0).Bubble!;
        // The delay is started before GoOn, so the removal falls into the turn while the walker is
        // moving. The b ahead of it must then stay uneaten.
        Util.DelayedAction(() => walker.RemoveSelfWithoutMissionUpdate(0), 0.1f);
        Assert.Equal("", GoOn());
        Assert.Equal('b', Sign(At(0, 1)));
        Host.Step(30);
        Assert.Empty(WayPieces);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_skill_lays_bombs_in_its_way_and_another_sends_it_back()
    {
        Stroll("a\n\n1\n\nb\n\nw", Pos3.Up, 4);
        Host.Step(60);
        // Leaves 0,3 empty, so the skill meets a bubble, a bomb and an empty cell on the way.
        At(0, 3).PickBubble();
        var caster = new TestCaster();
        var bombs = new PackManPathBomb { TargetType = BubbleType.LineBomb, SkillKeys = SkillKeyList.Parse("MinCount 9, MaxCount 9") };
        var back = new ReturnPackMan { ReturnTime = 0.2f, SkillKeys = SkillKeyList.Parse("CellCount 2") };
        // The bombs have a way to lie on, but nothing has been walked yet that the return could
        // undo.
        Assert.Equal((false, true), (bombs.IsException(caster), back.IsException(caster)));
        bombs.DoAction(caster);
        Host.Step(5);
        // Nine bombs are asked for and only two cells take one: b is replaced, the empty cell is
        // filled, and the MiniBomb keeps its place.
        Assert.Equal([BubbleType.LineBomb, BubbleType.MiniBomb, BubbleType.LineBomb], Enumerable.Range(1, 3).Select(z => At(0, z).BubbleType));

        Assert.Equal(["0,1", "0,1", "0,2"], [GoOn(), GoOn(), GoOn()]);
        Assert.False(back.IsException(caster));
        // From 0,2 a CellCount of 2 leads back to 0,0, and the eaten MiniBomb lies on 0,2 again.
        back.DoAction(caster);
        Host.Step(20);
        Assert.Equal(("0,0", BubbleType.MiniBomb), (Places, At(0, 2).BubbleType));
    }

    /// <summary>The lowest cell is where it begins.</summary>
    private void Stroll(string drawing, Pos3 step, int places)
    {
        Paths.Add(new CellMovePathInfo { PathList = [.. Enumerable.Range(0, places).Select(i => step * i)] });
        Board(drawing);
    }

    /// <summary>The end of a turn. Tells where the walkers are afterwards.</summary>
    private string GoOn()
    {
        Play(Game.Cycle.Do(Game.Cycle.ReadyToNextTurn));
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        return Places;
    }
}
