/*
 * Opens the showroom's board and taps one bomb of each kind in turn. For each it waits for a shot
 * to be possible, taps, and follows the shooter until the next bubble is loaded. Then the bomb
 * must be gone and the board full again.
 */
namespace Zorpa.Tests;

/// <summary>The showroom's board, played with a finger: every bomb on it is set off.</summary>
public sealed class BoardShowTests : GameTest
{
    [Fact]
    public void A_tap_sets_off_what_it_hits_and_the_next_bubble_follows()
    {
        Showcase.Open(Host, "showroom/board");
        // An error in the log fails the test from here on, even when the board looks right.
        Host.Log.Written += (level, text) => Assert.False(level == LogLevel.Error, text);
        foreach (var bomb in new[] { BubbleType.MiniBomb, BubbleType.LineBomb, BubbleType.RainbowBomb, BubbleType.CrossBomb, BubbleType.MegaBomb })
        {
            Assert.True(Host.StepUntil(() => Game.Cycle.IsShotAwaited), Game.Cycle.CurrentCycleName);
            // An earlier one may have taken it along.
            if (Game.Grid.GetBubbleByType(bomb) is not [{ } bubble, ..]) continue;
            Host.Tap(bubble.Object);
            Assert.True(Host.StepUntil(() => Game.Shooter.ShootBubbleId is null), "No shot followed the tap.");
            Assert.True(Host.StepUntil(() => Game.Shooter.ShootBubbleId is not null), Game.Cycle.CurrentCycleName);
            // The bubble may still name its former cell, so that cell is asked whether it holds
            // it.
            Assert.False(bubble.ParentCell is { } cell && cell.Bubble == bubble);
            Assert.All(Game.Grid.GetCellList(), cell => Assert.True(cell.IsBuilder() || cell.HasBubble()));
        }
    }
}
