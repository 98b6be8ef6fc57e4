/*
 * Asks for slimes as a goal on a row of leaves and checks where they lie, when a pop frees them
 * and when the shown goal goes down. Lay hands the drawing and the goal to Ask, and Slimes reads
 * from the grid what came of it. The goal's own count and the number shown are checked apart,
 * because they change at different times.
 */
namespace Zorpa.Tests;

public sealed class SlimeTests : GoalTest
{
    private const string Pair = "Slime_RECT_UP_1x2";

    public SlimeTests() => Signs['l'] = new Unit
    {
        Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.RANDOM_BUBBLE }],
        OnCellObjects = [new QuentaStage_OnCellObject { OnCellObjectType = OnCellObjectType.Leaf }],
    };

    private static List<Slime> Slimes => [.. Game.Grid.AllOnCellObjects.OfType<Slime>()];

    /// <summary>From the lower left, two leaves, a friend and two leaves.</summary>
    [Theory]
    [InlineData(Pair, 2)]
    [InlineData("Slime/" + Pair, 2)]
    [InlineData(Pair, 7)]
    public void They_lie_on_leaves_as_many_as_there_is_room_for(string goal, int count)
    {
        Lay(goal, count);
        // The friend at 2 splits the leaves into 0 1 and 3 4, so two slimes of two cells fit. If 7
        // are asked for, the goal is lowered to 2 and the log tells of it.
        Assert.Equal(["0 1", "3 4"], Slimes.Select(slime => string.Join(' ', slime.ParentCells.Select(cell => cell.Pos3.x))).Order());
        Assert.Equal("2", Shown("Slime"));
        Assert.Equal(count > 2, Logged.Exists(text => text.Contains($"asks for {count} slimes")));
    }

    [Fact]
    public void The_first_pop_in_any_of_its_cells_sets_it_free_once_it_lies_on_top()
    {
        Lay(Pair, 2);
        var slime = (Slime)At(0, 0).TopObject!;
        var cover = QuentaResources.OnCellObject(OnCellObjectType.Leaf, "Leaf")!.Need<BaseOnCellObject>();
        // The cover lies over the slime in cell 1,0 only. That is enough to keep the slime when
        // its other cell 0,0 pops.
        cover.SetOrder(9);
        cover.AddParent(At(1, 0));
        At(0, 0).OnPop();
        Assert.Contains(slime, Slimes);

        At(1, 0).PopCellObject(cover);
        slime.UseSkill(SkillUseType.HAMMER, 0);
        Host.Step();
        At(1, 0).OnPop();
        Assert.DoesNotContain(slime, Slimes);
        // The checker counts the slime at once, while the player still sees 2 until it has flown
        // to the goal.
        Assert.Equal((1, "2"), (Goals.GetChecker("Slime")!.Current, Shown("Slime")));
        Assert.Equal([("Leaf", 2), ("Slime", 1)], Game.Pops.GetAccumulatedGameResult().Select(result => (result.BubbleType, result.Count)));

        // It is counted where and when it arrives.
        Assert.True(Host.StepUntil(() => Shown("Slime") == "1"));
        var way = Goals.GetChecker("Slime")!.Point.Transform.Position - slime.Transform.Position;
        // Only x and y count for the distance, so a difference in depth does not matter.
        Assert.InRange(new System.Numerics.Vector2(way.X, way.Y).Length(), 0, 0.3f);
        Assert.True(Host.StepUntil(() => !slime.Object.IsActive));
    }

    private void Lay(string goal, int count) => Ask("""
                l
              l
            a
          l
        l
        """, (goal, count));
}
