/*
 * Plays a stage that can't be won, buys continues when the popup offers them, and checks what they
 * bring and that a replay repeats them. ChooseHopeless prepares the stage; each BuyNext shoots
 * until the popup appears, accepts it and returns when the next shot is awaited.
 */
namespace Zorpa.Tests;

/// <summary>Continues as players buy them, from the last ball to the next shot.</summary>
public sealed class BoughtContinueTests : WholeStageTest
{
    /// <summary>
    /// The whole board as text, so that two boards can be compared cell by cell, by type and id.
    /// </summary>
    private static string Board => string.Join(' ', Game.Grid.GetCellList().Select(cell => $"{cell.BubbleType} {cell.BubbleID?.BubbleIdStr}"));

    [Fact]
    public void What_comes_with_a_continue_lies_on_the_board_before_the_next_shot()
    {
        ChooseHopeless();
        BuyNext();
        // Each CountNew buys a further continue, so the order matters: the line bomb comes with
        // the second, the rainbow bomb with the third.
        Assert.Equal(1, CountNew(BubbleType.LineBomb));
        Assert.Equal(1, CountNew(BubbleType.RainbowBomb));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_replay_goes_on_where_its_player_did()
    {
        ReplayWriter.WriteGames(Host);
        ChooseHopeless();
        BuyNext();
        BuyNext();
        // Taken before the replay opens, because both are read from the current game.
        var (board, balls) = (Board, Game.Shooter.GetRemainTurn());
        ReplayRecorder.Export(new Folder("replays"), "continued.json");
        ReplayGame.Open(Host, "replays/continued.json");
        // Having no entries left isn't enough: the last one may still be playing out, so it also
        // waits for the next shot.
        Assert.True(Host.StepUntil(() => Game.Witness is ReplayPlayer { HasNext: false } && Game.Cycle.IsShotAwaited), "The replay stops before.");
        Assert.Equal((board, balls), (Board, Game.Shooter.GetRemainTurn()));
    }

    /// <summary>A stage with one ball and more to do than it could.</summary>
    private static void ChooseHopeless() => Choose(stage =>
    {
        stage.StageBalance.BallCount = 1;
        foreach (var goal in stage.StageGoalList) goal.GoalCount = 999;
    });

    private int CountNew(BubbleType type)
    {
        // Counted when the popup is open and before it is accepted, so that bubbles popped by the
        // last shots don't distort the difference.
        var before = 0;
        BuyNext(() => before = Count(type));
        return Count(type) - before;
    }

    /// <summary>Plays until no ball is left, and goes on.</summary>
    private void BuyNext(Action? beforeBuying = null)
    {
        // The condition does the playing: at each check it shoots if a shot is awaited.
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
