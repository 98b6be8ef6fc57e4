/*
 * Ties a component to an optional test of the bubble's counters. CheckCondition decides which
 * counters matter and leaves each comparison to GetCheckingResult, with the bubble's counter on
 * the left.
 */
namespace Zorpa;

public sealed partial class BubbleMaterial
{
    /// <summary>One thing that happens at a moment, always or under a condition.</summary>
    public sealed class ComponentInfo
    {
        [Authored] public BaseBubbleComponent? Component;

        public bool NeedCondition { get; set; }

        /// <summary>Setting one also makes it needed.</summary>
        [Authored("when")]
        public ConditionInfo Condition
        {
            get;
            // Assigning any ConditionInfo, even an unchanged one, turns the test on. The
            // initializer writes the field directly, so NeedCondition stays false until then.
            set => (field, NeedCondition) = (value, true);
        } = new();

        public static bool GetCheckingResult(ConditionInfo.CheckType checkType, int originValue, int compareValue) => checkType switch
        {
            ConditionInfo.CheckType.Equal => originValue == compareValue,
            ConditionInfo.CheckType.NotEqual => originValue != compareValue,
            ConditionInfo.CheckType.LessThan => originValue < compareValue,
            ConditionInfo.CheckType.LessThanOrEqual => originValue <= compareValue,
            ConditionInfo.CheckType.LargerThan => originValue > compareValue,
            ConditionInfo.CheckType.LargerThanOrEqual => originValue >= compareValue,
            _ => false,
        };

        /// <summary>
        /// A check that is switched off counts as passed, and both must pass. With only life
        /// checked, Equal to 0, a bubble with Value 5 and Life 0 passes.
        /// </summary>
        public bool CheckCondition(Bubble bubble) => !NeedCondition
            || (!Condition.CheckingValueCount || GetCheckingResult(Condition.ValueCheckingType, bubble.Value, Condition.ValueCount))
            && (!Condition.CheckingLifeCount || GetCheckingResult(Condition.LifeCheckingType, bubble.Life, Condition.LifeCount));
    }
}
