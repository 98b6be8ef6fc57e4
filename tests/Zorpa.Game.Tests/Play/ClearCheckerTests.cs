/*
 * Checks two goals that are reached when nothing is left: a kind of bubble to remove, and a boss's
 * life. Each test puts its object on the board before InitUI, then changes the state, calls Notify
 * and NotifyUI as the game would, and reads the count, label or gauge.
 */
namespace Zorpa.Tests;

/// <summary>Goals that count what is left instead of what was collected.</summary>
public sealed class ClearCheckerTests : BoardTest
{
    [Fact]
    public void A_kind_to_remove_is_counted_on_the_board()
    {
        Signs['x'] = Holding(BubbleType.Box);
        Board("x   x");
        var goal = QuentaResources.Mission("Jelly")!.Need<RemoveClearChecker>();
        goal.SetClearType("Box");
        // More than the two boxes on the board. Current is 2 all the same, so it comes from the
        // board and not from this number.
        goal.Goal = 5;
        goal.InitUI();
        Assert.Equal((2, false, "2"), (goal.Current, goal.IsCleared(), Label(goal)));

        Game.Grid.PickAllBubblesAt(At(0, 0).Pos3);
        goal.Notify("Box", 1);
        goal.NotifyUI();
        Assert.Equal((1, "1"), (goal.Current, Label(goal)));
        Game.Grid.PickAllBubblesAt(At(2, -1).Pos3);
        goal.Notify("Box", 1);
        Assert.True(goal.IsCleared());
    }

    [Fact]
    public void A_boss_loses_its_life_on_a_gauge()
    {
        Board("a   b");
        var boss = new SceneObject("Boss").Add<BaseOnCellObject>();
        (boss.Type, boss.Life) = (OnCellObjectType.Boss, 120);
        // The boss has to be on the board with its 120 before InitUI, which shows that life as
        // 100%.
        boss.AddParentWithoutUpdatePosition(At(0, 0));
        var goal = QuentaResources.Mission("Snake")!.Need<PercentClearChecker>();
        goal.InitUI();
        Assert.Equal("100%", Label(goal));

        // 40 of 120 is 33%. The label jumps there at once, while the gauge is still on its way
        // after 9 steps, between 0.6 and 0.7.
        Hit(40, steps: 9);
        var slider = goal.Object.Find<Slider>()!;
        Assert.Equal("33%", Label(goal));
        Assert.InRange(slider.Value, 0.6f, 0.7f);
        // The next hit goes on from where the gauge stands.
        Hit(10, steps: 1);
        Assert.InRange(slider.Value, 0.5f, 0.6f);
        Hit(0, steps: 30);
        Assert.Equal((0, "0%", true), (slider.Value, Label(goal), goal.IsCleared()));

        void Hit(int life, int steps)
        {
            // The number is the life that is left, not the damage done.
            goal.Notify("Snake", life);
            goal.NotifyUI();
            Host.Step(steps);
        }
    }

    private static string Label(BaseClearChecker goal) => goal.Object.Find<Text>()!.Value;
}
