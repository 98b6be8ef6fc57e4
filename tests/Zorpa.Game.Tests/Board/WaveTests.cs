using PB.Enum;
using Zorpa.Stages;

namespace Zorpa.Tests;

/// <summary>Real stages, shot at without aim: after every shot the board pops and flows until it is whole again.</summary>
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
        var stage = Stage.Read(PBStageType.Main, number, Host.Assets.Load<string>($"stages/main/{number}"));
        var map = PBParser.ToQuentaStage(StageMap.Write(stage));
        Map.StageBubbleTypeCount = map.StageBubbleTypeCount;
        Map.Templates.AddRange(map.Templates);
        Begin();

        for (var shot = 0; shot < Shots; shot++)
        {
            var cell = RandomHelper.Random(Game.Grid.AllCells.FindAll(cell => cell.IsShootable()))!;
            // Every third shot sets off a bomb, which leaves larger holes.
            if (shot % 3 == 0) cell.PushBubble(Game.BubbleFactory.BuildBubble(RandomHelper.Random(Bombs)));
            Shoot(cell, Game.BubbleFactory.GetBubbleHashExcept([cell.BubbleID!]));
            while (Game.Grid.IsUnderChanging())
            {
                Play(Game.Cycle.Do(Game.Cycle.Pop));
                Play(Game.Cycle.Do(Game.Cycle.PostPop));
                var before = Game.Grid.AllBubbles.ToHashSet();
                Play(Game.Cycle.Do(Game.Cycle.ArrangeBubble));
                Assert.All(
                    Game.Grid.AllCells.FindAll(cell => cell.HasBubble() && !before.Contains(cell.Bubble!)),
                    cell => Assert.InRange(cell.GetPopCount(), 1, Cell.CellGrid.MIN_POP_NUM - 1));
            }
            CheckBoard();
        }
    }

    private static void Shoot(Cell cell, BubbleID colour)
    {
        if (cell.BubbleType == BubbleType.Normal) cell.PickBubbleIgnorePickable()!.RemoveSelfWithoutMissionUpdate(0);
        var shot = Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null);
        cell.Bubble = shot;
        foreach (var neighbour in cell.NeighborCells()) neighbour.Bubble?.DoNeighborAttached();
        shot.DoArrive();
    }

    private static void CheckBoard()
    {
        var cells = Game.Grid.AllCells.FindAll(cell => cell.IsAttachable());
        var bubbles = cells.SelectMany(cell => cell.GetBubbles()).ToList();
        Assert.Equal(bubbles.Count, bubbles.Distinct().Count());
        Assert.All(cells, cell =>
        {
            var bubble = Assert.Single(cell.GetBubbles());
            Assert.Equal(cell, bubble.ParentCell);
            Assert.Equal(bubble.IsBaseBubbleType ? bubble.ID : null, cell.BubbleID);
            Assert.Equal(cell.Pos3, bubble.Pos3);
            Assert.True(bubble.Object.IsActiveInTree);
            Assert.Equal(default, bubble.Transform.LocalPosition);
        });
    }
}
