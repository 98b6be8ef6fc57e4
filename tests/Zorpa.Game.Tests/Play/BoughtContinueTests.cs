namespace Zorpa.Tests;

/// <summary>Continues as players buy them, from the last ball to the next shot.</summary>
public sealed class BoughtContinueTests : WholeStageTest
{
    [Fact]
    public void What_comes_with_a_continue_lies_on_the_board_before_the_next_shot()
    {
        Choose(stage =>
        {
            stage.StageBalance.BallCount = 1;
            foreach (var goal in stage.StageGoalList) goal.GoalCount = 999;
        });
        BuyNext();
        Assert.Equal(1, CountNew(BubbleType.LineBomb));
        Assert.Equal(1, CountNew(BubbleType.RainbowBomb));
        Assert.Empty(Logged);
    }

    private int CountNew(BubbleType type)
    {
        var before = 0;
        BuyNext(() => before = Count(type));
        return Count(type) - before;
    }

    /// <summary>Plays until no ball is left, and goes on.</summary>
    private void BuyNext(Action? beforeBuying = null)
    {
        Assert.True(Host.StepUntil(() =>
        {
            if (Shot.IsAwaited) Shot.Make();
            return UIManager.IsActivated<ContinuePopup>();
        }), "No continue is offered.");
        beforeBuying?.Invoke();
        UIManager.GetUI<ContinuePopup>()!.OnClickOk();
        Assert.True(Host.StepUntil(() => Shot.IsAwaited), "The stage doesn't go on.");
    }

    private static int Count(BubbleType type) => Game.Grid.GetCellList().Count(cell => cell.BubbleType == type);
}
