/*
 * Reads a written condition into at most two tests, one of Value and one of Life. Parse splits the
 * text at commas and hands each test to Add, which fills the three matching properties. After
 * parsing, a Checking flag that is still false means that its comparison and count were not given.
 */
namespace Zorpa;

/// <summary>A test of a bubble's own number, of its lives, or of both.</summary>
public sealed class ConditionInfo
{
    private const string Form = "\"Value Equal 2\", \"Life LessThan 3\", or both with a comma between them";

    /// <summary>The bubble's number stands on the left.</summary>
    public enum CheckType { Equal, NotEqual, LessThan, LessThanOrEqual, LargerThan, LargerThanOrEqual }

    public bool CheckingValueCount { get; set; }
    public CheckType ValueCheckingType { get; set; }
    public int ValueCount { get; set; }

    public bool CheckingLifeCount { get; set; }
    public CheckType LifeCheckingType { get; set; }
    public int LifeCount { get; set; }

    /// <summary>As content writes it.</summary>
    public static ConditionInfo Parse(string text)
    {
        var condition = new ConditionInfo();
        foreach (var test in text.Split(','))
        {
            // Empty pieces are dropped, so a space after the comma does no harm. An empty text
            // yields no three words and throws.
            if (test.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var what, var comparison, var number]
                || !Enum.TryParse<CheckType>(comparison, out var type) || !int.TryParse(number, out var count)
                || !condition.Add(what, type, count))
                throw new FormatException($"\"{text}\" is no condition; write {Form}. It compares with {string.Join(", ", Enum.GetNames<CheckType>())}.");
        }
        return condition;
    }

    private bool Add(string what, CheckType type, int count)
    {
        switch (what)
        {
            // The guard lets each kind in once: in "Life Equal 1,Life Equal 2" the second test
            // falls through to default, and Parse throws instead of overwriting the first.
            case "Value" when !CheckingValueCount:
                (CheckingValueCount, ValueCheckingType, ValueCount) = (true, type, count);
                return true;
            case "Life" when !CheckingLifeCount:
                (CheckingLifeCount, LifeCheckingType, LifeCount) = (true, type, count);
                return true;
            default:
                return false;
        }
    }
}
