/*
 * Holds one stage goal as a plain type and count, and turns it into a StageGoal on request.
 */
namespace Zorpa;

public sealed partial class LocalStageBalanceInfo
{
    public sealed class Response_StageGoal
    {
        public string GoalType = "";
        public int GoalCount;

        public Response_StageGoal() { }

        public Response_StageGoal(string goalType, int goalCount) => (GoalType, GoalCount) = (goalType, goalCount);

        /// <summary>
        /// Later changes to the copy leave the other goal untouched.
        /// </summary>
        public Response_StageGoal(Response_StageGoal other) : this(other.GoalType, other.GoalCount) { }

        public StageGoal ToStageGoal() => new(GoalType, GoalCount);
    }
}
