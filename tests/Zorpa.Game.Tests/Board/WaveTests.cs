/*
 * Stages from the content are loaded by Begin and shot at 60 times at random, to find states that
 * no drawn board would show. Shoot puts a bubble straight into a cell, and the steps of Game.Cycle
 * are then played by hand in the order Pop, PostPop, ArrangeBubble. One test repeats them until
 * the board is at rest and examines it with CheckBoard; the other compares the bubbles that
 * vanished with what was foretold.
 */
using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Tests;

/// <summary>Real stages, shot at again and again.</summary>
public sealed class WaveTests : BoardTest
{
    private const int Shots = 60;

    private static readonly BubbleType[] Bombs =
        [BubbleType.MiniBomb, BubbleType.LineBomb, BubbleType.BigBomb, BubbleType.MegaBomb, BubbleType.CrossBomb, BubbleType.RainbowBomb];

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Whatever_is_shot_the_board_fills_again(int number)
    {
        Begin(number);

        for (var shot = 0; shot < Shots; shot++)
        {
            var cell = RandomHelper.Random(Game.Grid.AllCells.FindAll(cell => cell.IsShootable()))!;
            // Every third shot sets off a bomb, which leaves larger holes.
            if (shot % 3 == 0) cell.PushBubble(Game.BubbleFactory.BuildBubble(RandomHelper.Random(Bombs)));
            // The colour differs from the one in the cell, as the same colour would change
            // nothing.
            Shoot(cell, Game.BubbleFactory.GetBubbleHashExcept([cell.BubbleID!]));
            while (Game.Grid.IsUnderChanging())
            {
                Play(Game.Cycle.Do(Game.Cycle.Pop));
                Play(Game.Cycle.Do(Game.Cycle.PostPop));
                // Taken after the pops and before the refill, so whatever is not in this set came
                // in with the refill. Such a bubble must not complete a match on arrival.
                var before = Game.Grid.AllBubbles.ToHashSet();
                Play(Game.Cycle.Do(Game.Cycle.ArrangeBubble));
                Assert.All(
                    Game.Grid.AllCells.FindAll(cell => cell.HasBubble() && !before.Contains(cell.Bubble!)),
                    cell => Assert.InRange(cell.GetPopCount(), 1, Cell.CellGrid.MIN_POP_NUM - 1));
            }
            CheckBoard();
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void What_is_told_of_a_shot_comes_true(int number)
    {
        Begin(number);
        var followed = 0;
        for (var shot = 0; shot < Shots; shot++)
        {
            var colour = RandomHelper.Random(Game.BubbleFactory.GetAllBubbleHashs())!;
            // Larger matches leave a bomb behind, which may reach further.
            var info = RandomHelper.Random(Game.Grid.GetPopInfoListOccurPop(colour).Where(info => info.PopCountByMatching3 == 3).ToList());
            // There may be no shot with a match of exactly three for this colour; the turn is then
            // skipped.
            if (info is null) continue;

            // The bubble that the shot replaces is free at once, and may come back from a builder.
            info.PopBubbleList!.Remove(info.Cell!.Bubble!);
            var before = Game.Grid.AllBubbles.FindAll(bubble => bubble != info.Cell.Bubble);
            Shoot(info.Cell, colour);
            Play(Game.Cycle.Do(Game.Cycle.Pop));
            Play(Game.Cycle.Do(Game.Cycle.PostPop));
            Play(Game.Cycle.Do(Game.Cycle.ArrangeBubble));
            // The second Pop takes what matched only after falling, which the forecast includes.
            // Further rounds are left to Settle, after the comparison.
            Play(Game.Cycle.Do(Game.Cycle.Pop));
            Assert.Equal(before.Except(Game.Grid.AllBubbles).ToHashSet(), info.PopBubbleList.ToHashSet());
            // A plain match of three leaves two bubbles in the list once the replaced one is
            // removed, so a higher count means that something more popped.
            if (info.Count > 2) followed++;
            Settle();
        }
        // Without this the test could pass on plain matches alone.
        Assert.NotEqual(0, followed);
    }

    private void Begin(int number)
    {
        var stage = Stage.Read(PBStageType.Main, number, Host.Assets.Load<string>($"stages/main/{number}"));
        // The stage takes the detour through its written map, so StageMap.Write and the parser are
        // tested along with it. Just the number of colours and the templates are taken over into
        // Map.
        var map = PBParser.ToQuentaStage(StageMap.Write(stage));
        Map.StageBubbleTypeCount = map.StageBubbleTypeCount;
        Map.Templates.AddRange(map.Templates);
        Begin();
        // Gaps of the map are filled first, which takes longer than these quick shots.
        Host.Step(Clock.StepsPerSecond);
    }

    private static void Shoot(Cell cell, BubbleID colour)
    {
        // A normal bubble makes way for the shot and is not counted for the mission. A bomb or
        // other special bubble stays in the cell beneath it.
        if (cell.BubbleType == BubbleType.Normal) cell.PickBubbleIgnorePickable()!.RemoveSelfWithoutMissionUpdate(0);
        var shot = Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null);
        cell.Bubble = shot;
        // The neighbours hear of the shot once it is in its cell and before it arrives.
        foreach (var neighbour in cell.NeighborCells()) neighbour.Bubble?.DoNeighborAttached();
        shot.DoArrive();
    }

    private static void CheckBoard()
    {
        var cells = Game.Grid.AllCells.FindAll(cell => cell.IsAttachable());
        var bubbles = cells.SelectMany(cell => cell.GetBubbles()).ToList();
        // Equal counts mean that no bubble is held by two cells.
        Assert.Equal(bubbles.Count, bubbles.Distinct().Count());
        Assert.All(cells, cell =>
        {
            var bubble = Assert.Single(cell.GetBubbles());
            Assert.Equal(cell, bubble.ParentCell);
            // The cell has a colour to match by only while its bubble is of a base type; otherwise
            // its BubbleID is null.
            Assert.Equal(bubble.IsBaseBubbleType ? bubble.ID : null, cell.BubbleID);
            Assert.Equal(cell.Pos3, bubble.Pos3);
            Assert.True(bubble.Object.IsActiveInTree);
            // A position of zero within its parent shows that the fall has ended.
            Assert.Equal(default, bubble.Transform.LocalPosition);
        });
    }
}
