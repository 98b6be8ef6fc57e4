/*
 * Sets off one bomb in the middle of a full board and looks at which cells are empty or which
 * colours are gone. Place draws the board with the bomb, Shoot or a hammer hits it, and the Pop
 * phase runs to its end. Two more tests send a rainbow flying to a cell and check that the EndTurn
 * phase waits for it only as long as it is on its way.
 */
namespace Zorpa.Tests;

/// <summary>Bombs in the middle of a board of 37 cells, to which nothing new flows.</summary>
public sealed class BombTests : BoardTest
{
    private const string Hexagon = """
              ?
            ?   ?
          ?   ?   ?
        ?   ?   ?   ?
          ?   ?   ?
        ?   ?   ?   ?
          ?   *   ?
        ?   ?   ?   ?
          ?   ?   ?
        ?   ?   ?   ?
          ?   ?   ?
            ?   ?
              ?
        """;

    private static readonly Pos3 Middle = new(3, -3, 0);

    /// <summary>
    /// The numbers include the bomb's own cell. A line across the middle has 7 cells, and the
    /// middle with one, two or three rings around it has 7, 19 or 37.
    /// </summary>
    [Theory]
    [InlineData(BubbleType.MiniBomb, 7)]
    [InlineData(BubbleType.MediumBomb, 7)]
    [InlineData(BubbleType.LineBomb, 7)]
    [InlineData(BubbleType.CrossBomb, 19)]
    [InlineData(BubbleType.BigBomb, 19)]
    [InlineData(BubbleType.MegaBomb, 37)]
    [InlineData(BubbleType.SuperBomb, 37)]
    public void A_shot_sets_a_bomb_off_and_goes_with_it(BubbleType type, int emptied)
    {
        Place(type);
        Shoot();
        Assert.Equal(emptied, Empty().Count);
        Assert.Equal(1, Game.Pops.ComboCount);
        Assert.Empty(Logged);
    }

    /// <summary>It swings there for a while, but doesn't miss its line when the player is quick.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void A_line_bomb_points_along_another_line_each_turn(int pause)
    {
        Place(BubbleType.LineBomb);
        for (var turn = 0; turn < 2; turn++)
        {
            NextTurn();
            Host.Step(pause);
        }
        Shoot();
        // Two turns have brought it to Y, with or without a pause between. The cells are compared
        // as sets, because their order doesn't matter here.
        Assert.Equal(Game.Grid.LineOf(Middle, Pos3Direction.Y), Empty(), (a, b) => a.ToHashSet().SetEquals(b));
        Assert.Equal(-120, Host.Scenes.FindNamed("Ingame_LineBomb_PopFX(Clone)")!.Transform.LocalAngle, 1f);
    }

    [Fact]
    public void A_rainbow_takes_the_colour_that_it_is_shot_with()
    {
        Place(BubbleType.RainbowBomb);
        var shot = Shoot();
        Assert.Contains(Game.Grid.GetCell(Middle), Empty());
        // The shot matches no neighbour, so its colour can vanish from the whole board only
        // through the rainbow.
        Assert.DoesNotContain(shot, Colours());
    }

    [Fact]
    public void A_rainbow_that_is_hit_by_a_hammer_takes_some_colour()
    {
        Place(BubbleType.RainbowBomb);
        var colours = Colours();
        Game.Grid.GetCell(Middle)!.UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        // No shot names a colour here, so exactly one has to be missing, whichever it is. The
        // rainbow's own ID is gone too and is filtered out, since it isn't a normal one.
        Assert.Single(colours.Except(Colours()), colour => colour.IsNormalBubble);
    }

    /// <summary>The next phase waits for it, however long its way is.</summary>
    [Fact]
    public void A_rainbow_flies_from_the_gauge_and_replaces_a_friend()
    {
        Place(BubbleType.MiniBomb);
        var cell = Game.Grid.GetCell(Middle + Pos3.Down)!;
        var rainbow = Game.BubbleFactory.BuildBubble(BubbleType.RainbowBomb);
        rainbow.Fly(cell);
        rainbow.Active();
        // Play returns when the phase has ended, and by then the rainbow must lie in the cell
        // alone, with the friend gone.
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Assert.Same(rainbow, Assert.Single(cell.GetBubbles()));
        Host.Step();
        var (here, there) = (rainbow.Transform.Position, cell.Transform.Position);
        Assert.Equal((there.X, there.Y, 0), (here.X, here.Y, rainbow.Transform.LocalAngle));
    }

    [Fact]
    public void A_rainbow_that_is_taken_back_on_its_way_lands_nowhere_and_holds_nobody_up()
    {
        Place(BubbleType.MiniBomb);
        var cell = Game.Grid.GetCell(Middle + Pos3.Down)!;
        var rainbow = Game.BubbleFactory.BuildBubble(BubbleType.RainbowBomb);
        rainbow.Fly(cell);
        Host.Step(20);
        // Twenty steps after the start it is still flying. If EndTurn kept waiting for it, Play
        // would fail the test.
        Game.BubbleFactory.CollectBubble(rainbow);
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Assert.DoesNotContain(rainbow, cell.GetBubbles());
    }

    private void Place(BubbleType type)
    {
        // The sign has to be known before Board reads the drawing.
        Signs['*'] = Holding(type);
        Board(Hexagon);
        // The board arranges itself a moment after the start.
        Host.Step(60);
    }

    /// <summary>With a colour that matches nothing there.</summary>
    private BubbleID Shoot()
    {
        var cell = Game.Grid.GetCell(Middle)!;
        // Colours that would match around the middle are left out, so what pops is the bomb's work
        // and not a match.
        var shot = Game.BubbleFactory.BuildRandomBubbleExcept(cell.GetTypesFromNeighborToAvoidPop());
        cell.Bubble = shot;
        // The shot lies in the bomb's cell by now, and its arrival sets the bomb off. The Pop
        // phase then carries that out.
        shot.DoArrive();
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        return shot.ID!;
    }

    private static List<Cell> Empty() => Game.Grid.GetCellList().FindAll(cell => !cell.HasBubble());

    private static HashSet<BubbleID> Colours() => [.. Game.Grid.AllBubbles.Select(bubble => bubble.ID!)];
}
