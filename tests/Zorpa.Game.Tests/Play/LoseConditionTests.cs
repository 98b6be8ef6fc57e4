/*
 * Checks when a stage can't be won any more. The first test lets PackManStageManager judge, before
 * a shot, whether the board still holds enough for the goal. The second asks
 * NotShootableCellCheckerComponent whether either of the two balls can hit anything. Both work on
 * small drawn boards, whose extra letters are defined in Signs before the board is laid.
 */
namespace Zorpa.Tests;

/// <summary>When a path-walker has eaten too much.</summary>
public sealed class LoseConditionTests : GoalTest
{
    /// <summary>
    /// Count is what the stage asks for and done what is reported. With 3 boxes asked and 1 done,
    /// two on the board are enough and one is too few. Candles differ, as a burning one stays on
    /// the board: for 2 asked and 1 done there must still be two.
    /// </summary>
    [Theory]
    [InlineData("Box", "a   x   x", 3, 1, false)]
    [InlineData("Box", "x   a", 3, 1, true)]
    [InlineData("Box", "a", 1, 0, true)]
    [InlineData("Box", "a", 1, 1, false)]
    [InlineData("Dust", "a   a", 1, 0, true)]
    [InlineData("Dust", "a   p", 1, 0, false)]
    [InlineData("Leaf", "a   l", 2, 1, false)]
    [InlineData("Leaf", "a   l", 3, 1, true)]
    [InlineData("MusicNote", "a", 1, 0, true)]
    [InlineData("MusicNote", "a   m", 1, 0, false)]
    [InlineData("Candle", "a   k   k", 2, 1, false)]
    [InlineData("Candle", "a   k", 2, 1, true)]
    public void A_stage_is_lost_when_less_is_left_than_it_still_asks_for(string goal, string board, int count, int done, bool isLost)
    {
        Signs['x'] = Holding(BubbleType.Box);
        Signs['m'] = Holding(BubbleType.Music);
        Signs['k'] = Holding(BubbleType.Reserved_16);
        Signs['l'] = new Unit { OnCellObjects = [new() { OnCellObjectType = OnCellObjectType.Leaf, Value = 1 }] };
        // A builder that can bring the wanted bubble counts as supply, so "a   p" isn't lost
        // although no Dust lies on the board.
        Signs['p'] = new Unit
        {
            CellType = Cell.CellType.WEIGHT_BUILDER,
            BuildInfos = [new() { Weight = 1, Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleType.Reserved_2 }] }],
        };
        _ = new SceneObject("Stage").Add<PackManStageManager>();
        Ask(board, (goal, count));
        Game.Stage.OnGameStart();
        // Reported after the start and before OnWaitForFire, which is where the stage is judged.
        Report(goal, done);

        Game.Stage.OnWaitForFire();
        Assert.Equal(isLost, Game.Cycle.IsLose());
        // The balloon tells the player about the loss, and must stay away otherwise.
        Assert.Equal(isLost, UIManager.IsActivated<ItemSpeechBalloon>());
    }

    /// <summary>
    /// One cell that differs in colour from one of the balls is enough to go on: "a   a" is
    /// hopeless with a and a, but not with a and b. The sign o can be hit with neither ball.
    /// </summary>
    [Theory]
    [InlineData("a   a", 'a', 'a', true)]
    [InlineData("a   a", 'a', 'b', false)]
    [InlineData("a   b", 'a', 'a', false)]
    [InlineData("o", 'a', 'b', true)]
    public void Nothing_can_be_shot_with_balls_of_the_same_colour(string board, char ball, char next, bool isHopeless)
    {
        Board(board);
        Game.Shooter = new SceneObject("Balls").Add<Balls>();
        ((Balls)Game.Shooter).Colours = (Id(ball), Id(next));
        Assert.Equal(isHopeless, new NotShootableCellCheckerComponent().IsConditionSatisfied());
    }

    /// <summary>
    /// Holds a fixed pair of colours and always has a next ball, so both colours count in the
    /// check.
    /// </summary>
    private sealed class Balls : Shooter
    {
        public (BubbleID Ball, BubbleID Next) Colours { get; set; }

        public override BubbleID? ShootBubbleId => Colours.Ball;

        public override BubbleID? NextBubbleId => Colours.Next;

        public override bool IsNextBubbleExist() => true;
    }
}
