/*
 * Checks two stage helpers: merging slime goals into one and converting stage types to and from
 * text.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

public class StageMessageTests
{
    [Fact]
    public void Slimes_of_every_shape_are_one_goal_behind_the_others()
    {
        var balance = new PBGetStageBalanceResponse
        {
            StageGoalList =
            {
                new PBStageGoal { GoalType = "Slime_TRIANGLE_2", GoalCount = 3 },
                new PBStageGoal { GoalType = "Leaf", GoalCount = 7 },
                new PBStageGoal { GoalType = "Slime_RECT_UP_1x2", GoalCount = 2 },
            },
        };

        // 3 + 2 slimes make one goal of 5, placed after Leaf although a slime came first.
        Assert.Equal([("Leaf", 7), ("Slime", 5)], balance.CombinedGoals().Select(goal => (goal.GoalType, goal.GoalCount)));
    }

    /// <summary>
    /// An unknown name, a number or null falls back to Main; digits aren't taken as an enumeration
    /// value.
    /// </summary>
    [Theory]
    [InlineData("gostop", PBStageType.Gostop, "GOSTOP")]
    [InlineData("Extra", PBStageType.Extra, "EXTRA")]
    [InlineData("bonus", PBStageType.Main, "MAIN")]
    [InlineData("7", PBStageType.Main, "MAIN")]
    [InlineData(null, PBStageType.Main, "MAIN")]
    public void Stage_types_are_read_in_any_case_and_written_in_capitals(string? text, PBStageType type, string path)
    {
        Assert.Equal(type, StageTypes.Parse(text));
        Assert.Equal(path, type.ToPath());
    }
}
