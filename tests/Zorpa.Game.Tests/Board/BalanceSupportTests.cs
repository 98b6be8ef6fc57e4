/*
 * Checks how the gap between goals and turns picks a balance factor, and how a locally made stage
 * balance turns into the server's reply. Band builds factors whose numbers reveal which one was
 * picked.
 */
namespace Zorpa.Tests;

public sealed class BalanceSupportTests : GameTest
{
    [Theory]
    [InlineData(-5, 9)]
    [InlineData(0, 9)]
    [InlineData(1, 1)]
    [InlineData(30, 1)]
    [InlineData(31, 2)]
    [InlineData(101, 9)]
    public void The_gap_between_goals_and_turns_chooses_the_help(int gap, int help)
    {
        var supporter = new SceneObject("Balance").Add<InGameBalanceSupporter>();
        // A band leaves out its lower end and includes its upper one: 30 still gets help 1, 31
        // gets 2, while 0 and 101 lie outside both and get the default 9.
        supporter.BalanceFactor = [Band(0, 30, 1), Band(30, 100, 2)];
        supporter.DefaultBalanceFactor = Band(0, 0, 9);
        // BlockAll is on from the start, and then no combo is granted whatever the gap.
        Assert.Equal(0, supporter.GetComboBalanceFactor(gap).MaxCombo);

        supporter.BlockAll = false;
        Assert.Equal(help, supporter.GetComboBalanceFactor(gap).MaxCombo);
        Assert.Equal(help * 10, supporter.GetPatternBalanceFactor(gap).Per);
    }

    [Fact]
    public void A_developers_balance_can_stand_in_for_the_servers()
    {
        var reply = new LocalStageBalanceInfo { SnakeLife = 7, StageGoals = [new("Leaf", 3)] }.ToPBGetStageBalanceResponse();
        var balance = reply.StageBalance;
        // None of these was set above, so they are the defaults that a local balance brings along.
        Assert.Equal((10, 50, 1, 50, 5), (balance.BallCount, balance.ComboBlockPer, balance.MaxComboCount, balance.BestPickPer, balance.BestBallPer));
        Assert.StartsWith("""{"SnakeLife":7,"SnakeDamageAroundPop":0,""", balance.SnakeValues);
        Assert.Equal(("Leaf", 3), (reply.StageGoalList[0].GoalType, reply.StageGoalList[0].GoalCount));
    }

    private static InGameBalanceFactor Band(int above, int upTo, int help) => new()
    {
        MinPer = above,
        MaxPer = upTo,
        ComboInfo = new ComboBalanceSupportData { MaxCombo = help },
        PatternInfo = new PatternBalanceSupportData { Per = help * 10 },
    };
}
