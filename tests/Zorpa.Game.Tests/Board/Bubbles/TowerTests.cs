/*
 * Checks the tower whose beam bars cells from being shot at. Place gives a sign its tower and must
 * come before Board. Ready lights the beam, ReadyToNextTurn or EndTurn puts it out, and the tests
 * play these stages by hand to look in between. Blocked reads which cells the grid refuses, while
 * Beam counts the effects seen, and the two need not end at the same moment.
 */
namespace Zorpa.Tests;

public sealed class TowerTests : BoardTest
{
    /// <summary>
    /// One cell on every second line: the tower at (0, 4), then a to d from (0, 3) down to (0, 0).
    /// </summary>
    private const string Column = "*\n\na\n\nb\n\nc\n\nd";

    /// <summary>From the top down, where shots are refused in the first three turns.</summary>
    [Theory]
    [InlineData(302, "    ", "##  ", "    ")]
    [InlineData(10302, "##  ", "    ", "##  ")]
    [InlineData(10303, "### ", "    ", "### ")]
    [InlineData(10300, "    ", "    ", "    ")]
    public void Its_value_tells_when_and_how_far_it_fires(int value, params string[] turns)
    {
        // 10302 and 10303 differ in their last digit alone, and so do their beams: two cells
        // against three. 302 reaches as far as 10302 but begins a turn later.
        Place('*', value);
        Board(Column);
        foreach (var blocked in turns)
        {
            Play(Game.Cycle.Do(Game.Cycle.Ready));
            Assert.Equal(blocked, Blocked);
            Play(Game.Cycle.Do(Game.Cycle.ReadyToNextTurn));
            Assert.Equal("    ", Blocked);
            Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        }
        Assert.Empty(Logged);
    }

    [Fact]
    public void It_takes_its_beam_along_and_begins_anew_when_it_comes_back()
    {
        Place('*', 10303);
        Board(Column);
        Play(Game.Cycle.Do(Game.Cycle.Ready));
        Host.Step(30);
        Assert.Equal(3, Beam);

        At(0, 4).UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        // The cells are free as soon as the tower is gone, while the effects get 200 more steps to
        // vanish.
        Assert.Equal(("    ", false), (Blocked, At(0, 4).HasBubble()));
        Host.Step(200);
        Assert.Equal(0, Beam);

        // As many as the pool holds, so that the old one is among them.
        for (var i = 0; i < 5; i++)
        {
            At(0, 4).PickAllBubbles();
            At(0, 4).PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.ElectronicTower, new BubbleModelData { Value = 10301 }));
            Play(Game.Cycle.Do(Game.Cycle.Ready));
            Host.Step(30);
            // The old tower had three effects. One that came back with any of them would show more
            // than 1 here.
            Assert.Equal(("#   ", 1), (Blocked, Beam));
            Play(Game.Cycle.Do(Game.Cycle.ReadyToNextTurn));
        }
    }

    [Fact]
    public void Where_beams_cross_the_last_one_frees_the_cell()
    {
        Place('*', 10302);
        Place('+', 10002);
        Board("*\n\na\n\nb\n\nc\n\n+");
        Play(Game.Cycle.Do(Game.Cycle.Ready));
        // The upper beam covers (0, 3) and (0, 2), the lower one (0, 1) and (0, 2). When the upper
        // tower goes, only (0, 3) is freed.
        Assert.Equal("### ", Blocked);
        At(0, 4).UseSkill(SkillUseType.HAMMER, 0);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Equal(" ## ", Blocked);
    }

    /// <summary>Then the board gets no word that the next turn is near.</summary>
    [Fact]
    public void The_turn_that_decides_the_stage_ends_the_beam_too()
    {
        Place('*', 10302);
        Board(Column);
        Play(Game.Cycle.Do(Game.Cycle.Ready));
        Play(Game.Cycle.Do(Game.Cycle.EndTurn));
        Assert.Equal("    ", Blocked);
    }

    /// <summary>
    /// Reads from (0, 3) down to (0, 0), so the first character is the cell right below the upper
    /// tower.
    /// </summary>
    private static string Blocked => string.Concat(Enumerable.Range(0, 4).Select(i => Game.Grid.IsShootBlocked(At(0, 3 - i).Pos3) ? '#' : ' '));

    private static int Beam => Game.Grid.Object.FindAll<ElectronicTowerEffect>().Count;

    private void Place(char sign, int value) =>
        Signs[sign] = new Unit { Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleType.ElectronicTower, Value = value }] };
}
