/*
 * Small boards are drawn as text, built by BoardTest's Board and then looked at cell by cell
 * through At, with Sign turning a bubble back into its letter. Settings of the map, such as the
 * number of colours, are written to Map before Board, since building reads them. The later tests
 * go on to run WaitForFire on the finished board, with Loaded standing in as a shooter whose
 * colours the test sets by hand.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class StageBuildingTests : BoardTest
{
    [Fact]
    public void A_drawn_board_stands_as_it_is_drawn()
    {
        Board("""
            a   i
              b
            b   o
              a
            """);

        // x counts the drawn columns. A step right and up keeps y and a step right and down lowers
        // it by one, so with the lowest cell of the first column at (0, 0) the upper a is (0, 1),
        // the b beside it (1, 0) and the i (2, 0). The blank in the expected text is the empty o
        // at (2, -1).
        Assert.Equal("ab ba", string.Concat(new[] { At(0, 1), At(0, 0), At(2, -1), At(1, 0), At(1, -1) }.Select(Sign)));
        Assert.Equal([BubbleType.Ice, BubbleType.Normal], At(2, 0).GetBubbles().Select(bubble => bubble.BubbleType));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(4, 8)]
    [InlineData(5, 5)]
    [InlineData(8, 8)]
    public void Too_few_colours_become_all(int written, int played)
    {
        Map.StageBubbleTypeCount = written;
        Board("?");
        Assert.Equal(played, MainGameStageManager.MaxType);
    }

    [Fact]
    public void Nothing_is_ready_to_pop_and_each_cell_matches_by_what_is_seen()
    {
        Map.StageBubbleTypeCount = 5;
        // The drawing itself has three a in a row down its first column, so the limit of 2 below
        // holds only if building changes drawn colours as well as filling each question mark.
        Board("""
            a   ?   ?   ?   ?
              a   ?   b   ?
            a   ?   b   b   ?
              a   ?   ?   ?
            a   a   ?   ?   ?
              a   ?   ?   ?
            """);

        var cells = Game.Grid.GetCellList();
        Assert.All(cells, cell => Assert.InRange(Game.Grid.CalculatePopCount(cell), 1, 2));
        Assert.All(cells, cell => Assert.Same(cell.Bubble!.ID, cell.BubbleID));
    }

    [Fact]
    public void The_shooter_begins_with_the_colours_of_the_map()
    {
        Map.SelectedColor = [MapEditor_BubbleColor.BUBBLE_B, MapEditor_BubbleColor.RANDOM_BUBBLE, MapEditor_BubbleColor.BUBBLE_D];
        Board("?");
        // The random entry between the two colours is passed over, so the second call gives d.
        Assert.Equal(['b', 'd'], new[] { Sign(Game.BubbleFactory.BuildReservedBubble().ID), Sign(Game.BubbleFactory.BuildReservedBubble().ID) });
    }

    /// <summary>What bubbles come out of can be seen at night, too.</summary>
    [Theory]
    [InlineData(PBStageType.Main, "#FFFFFF", "#FFFFFF")]
    [InlineData(PBStageType.Extra, "#261A5B", "#DCC8FF")]
    public void Extra_stages_have_dark_cells_below_light_clouds(PBStageType type, string cell, string cloud)
    {
        Signs['m'] = new Unit { CellType = Cell.CellType.WEIGHT_BUILDER };
        // The type is set before Board because the colours are compared straight after building.
        // The builder m keeps white in both kinds of stage.
        StageManager.SetStageInfo(1, type);
        Board("""
            m

            v

            a
            """);
        Assert.Equal(
            new[] { cell, cloud, "#FFFFFF" }.Select(Zorpa.Engine.Colour.Parse),
            new[] { At(0, 0), At(0, 1), At(0, 2) }.Select(place => place.CellColor));
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData('a', true)]
    [InlineData('b', false)]
    public void Bubbles_are_shuffled_when_every_shot_would_be_wasted(char? next, bool isShuffled)
    {
        var shooter = new SceneObject("Shooter").Add<Loaded>();
        Board("a   a");
        (shooter.Now, shooter.Next) = (Id('a'), next is { } sign ? Id(sign) : null);

        Play(Game.Cycle.Do(Game.Cycle.WaitForFire));
        Host.Step(60);

        // The two checks together rule out a half shuffled board: either both cells still show a,
        // or neither does. With a loaded and no next bubble, or another a, a shot changes nothing
        // here; a next b would.
        Assert.Equal(!isShuffled, Sign(At(0, 0)) == 'a' && Sign(At(2, -1)) == 'a');
        Assert.Equal(isShuffled, Sign(At(0, 0)) != 'a' && Sign(At(2, -1)) != 'a');
        Assert.All(Game.Grid.AllBubbles, bubble => Assert.True(bubble.Object.IsActiveInTree));
    }

    [Fact]
    public void A_shot_into_the_shuffle_is_not_followed_by_a_ghost()
    {
        var shooter = new SceneObject("Shooter").Add<Loaded>();
        Board("a   a");
        shooter.Now = Id('a');
        Play(Game.Cycle.Do(Game.Cycle.WaitForFire));
        var hidden = At(0, 0).Bubble!;

        // The new bubble arrives while the shuffle still has steps to run. Those must not bring
        // back the bubble that stood here before, nor replace the c.
        At(0, 0).PushBubble(Game.BubbleFactory.BuildBubble(MapEditor_BubbleColor.BUBBLE_C, []));
        Host.Step(60);

        Assert.False(hidden.Object.IsActive);
        Assert.Equal('c', Sign(At(0, 0)));
    }

    [Fact]
    public void Without_anything_to_shoot_at_the_stage_is_lost()
    {
        Board("o   o");
        Play(Game.Cycle.Do(Game.Cycle.WaitForFire));
        Assert.True(Game.Cycle.IsLose());
    }


    /// <summary>
    /// A shooter without a next bubble is one whose Next is null, which is what a test gets if it
    /// leaves Next unset.
    /// </summary>
    private sealed class Loaded : Shooter
    {
        public BubbleID? Now { get; set; }
        public BubbleID? Next { get; set; }

        public override BubbleID? ShootBubbleId => Now;

        public override BubbleID? NextBubbleId => Next;

        public override bool IsNextBubbleExist() => Next is not null;

        /// <summary>It has no looks.</summary>
        protected override void OnCreated() { }
    }
}
