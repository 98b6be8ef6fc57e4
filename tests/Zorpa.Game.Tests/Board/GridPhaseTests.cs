/*
 * Checks what the grid does in the phases around a turn: ageing bubbles, turning leftover bombs
 * into coins after a win, returning bubbles to the pool on closing, and surviving an exception
 * from an object on a cell. The tests build a board, run one phase or cycle to its end with Play
 * or NextTurn, and read the result from cells, pool or log. The nested classes stand in the places
 * the phases call: one records coins, the other throws.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class GridPhaseTests : BoardTest
{
    [Fact]
    public void Only_bubbles_on_top_live_through_a_turn()
    {
        // The cell gets two bubbles at once, so one lies covered. After a turn the first that
        // GetBubbles lists has a Turn of 1, the other still 0.
        Signs['x'] = new Unit { Bubbles = [new QuentaStage_Bubble(), new QuentaStage_Bubble { BubbleType = BubbleType.Ice }] };
        Board("x   a");
        NextTurn();
        Assert.Equal([1, 0], At(0, 0).GetBubbles().Select(bubble => (int)bubble.Turn));
    }

    [Fact]
    public void Bombs_that_are_left_after_a_win_turn_into_coins()
    {
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Signs['l'] = Holding(BubbleType.LineBomb);
        Board("m\n\na\n\nl");
        var coins = new SceneObject("Coins").Add<Coins>();
        // Set before the cycle runs, so that the grid's coins reach the recorder.
        Game.StageClear = coins;

        Game.Cycle.RegistClearActor(Game.Grid);
        Play(Game.Cycle.DoClearCycle());

        // Sorted by type, so the order in which the coins appear is left open.
        Assert.Equal(
            [(BubbleType.MiniBomb, At(0, 2).Transform.Position), (BubbleType.LineBomb, At(0, 0).Transform.Position)],
            coins.Spawned.OrderBy(coin => coin.Type));
        // The bombs have no life left but still lie in their cells, while the plain bubble between
        // them keeps its life.
        Assert.Equal([0, 1, 0], Enumerable.Range(0, 3).Select(z => (int)At(0, z).Bubble!.Life));
    }

    [Fact]
    public void A_closed_stage_has_all_its_bubbles_back()
    {
        Board("a   a\n  a  \nb   c");
        var waiting = Game.BubbleFactory.GetBubbleCountInPool();
        Game.Grid.OnCloseGameScene();
        // The drawing holds five bubbles, 2 + 1 + 2, and they must all be back in the pool.
        Assert.Equal(waiting + 5, Game.BubbleFactory.GetBubbleCountInPool());
    }

    [Fact]
    public void A_fault_on_the_board_does_not_hold_the_turn_for_ever()
    {
        Board("a   b");
        // The object has to hang on a cell, since that is how the phase reaches it. Play returns
        // only if the phase ends despite the exception, which must then show up in the log.
        new SceneObject("Faulty").Add<Faulty>().AddParentWithoutUpdatePosition(At(0, 0));
        Play(Game.Cycle.Do(Game.Cycle.ReadyToNextTurn));
        Assert.Contains(Logged, text => text.Contains("broken"));
    }

    private sealed class Faulty : BaseOnCellObject
    {
        public override void OnReadyToNextTurn() => throw new InvalidOperationException("broken");
    }

    private sealed class Coins : StageClearManager
    {
        public List<(BubbleType Type, Vector3 Place)> Spawned { get; } = [];

        public override void SpawnClearCoin(BubbleType type, Vector3 position) => Spawned.Add((type, position));
    }
}
