/*
 * Holds one named value of a skill part as arrays with an entry per level, and reads it from
 * content text. Parse settles the type by what the values look like and fills the arrays that fit
 * it. The getters take an index that counts from 0, so level 1 is index 0, and all go through At,
 * which copes with an index out of range. RenewLevel changes the length of the array that belongs
 * to the type.
 */
using System.Globalization;

namespace Zorpa;

/// <summary>A value of a skill for each level, the first one for level 1. Levels beyond the last have its value.</summary>
public sealed class SkillKey(SkillKeyType type, string name)
{
    public SkillKeyType Type => type;

    public string Name => name;

    /// <summary>Kinds of bubbles, too, by their number.</summary>
    public int[] IntKeys { get; set; } = [];

    public float[] FloatKeys { get; set; } = [];

    public string?[] StringKeys { get; set; } = [];

    public int GetIntKey(int index) => At(IntKeys, index, 0);

    public float GetFloatKey(int index) => At(FloatKeys, index, 0);

    /// <summary>
    /// Resizing leaves null in the added places, which reads as empty text here.
    /// </summary>
    public string GetStringKey(int index) => At(StringKeys, index, "") ?? "";

    public BubbleType GetBubbleTypeKey(int index) => (BubbleType)At(IntKeys, index, (int)BubbleType.Normal);

    /// <summary>Gives it room for so many levels.</summary>
    public void RenewLevel(int level)
    {
        // BubbleType keeps its numbers in IntKeys, so it takes the last branch together with Int.
        if (Type == SkillKeyType.Float) ResizeFloatKey(level);
        else if (Type == SkillKeyType.String) ResizeStringKey(level);
        else ResizeIntKey(level);
    }

    public void ResizeIntKey(int level) => IntKeys = Resized(IntKeys, level);

    public void ResizeFloatKey(int level) => FloatKeys = Resized(FloatKeys, level);

    public void ResizeStringKey(int level) => StringKeys = Resized(StringKeys, level);

    /// <summary>As content writes it: "MaxRemove 4 5 6".</summary>
    public static SkillKey Parse(string text)
    {
        // Needs a name and at least one value: "MaxRemove" alone and empty text both throw.
        if (text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, .. { Length: > 0 } values])
            throw new FormatException($"\"{text}\" has no value; write the name and a value for each level, as in \"MaxRemove 4 5 6\".");

        // Whole numbers serve as fractions, too: the part that asks knows which it needs.
        if (Array.TrueForAll(values, IsWhole))
            return new SkillKey(SkillKeyType.Int, name) { IntKeys = Array.ConvertAll(values, ToInt), FloatKeys = Array.ConvertAll(values, ToFloat) };
        // Reached when at least one value is no int, so "Rate 1 2.5" becomes a Float with 1 and
        // 2.5. IntKeys stays empty then, and GetIntKey gives 0.
        if (Array.TrueForAll(values, IsNumber)) return new SkillKey(SkillKeyType.Float, name) { FloatKeys = Array.ConvertAll(values, ToFloat) };
        if (Array.TrueForAll(values, value => Enum.TryParse<BubbleType>(value, out _)))
            return new SkillKey(SkillKeyType.BubbleType, name) { IntKeys = Array.ConvertAll(values, value => (int)Enum.Parse<BubbleType>(value)) };
        return new SkillKey(SkillKeyType.String, name) { StringKeys = values };
    }

    private static bool IsWhole(string text) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _);

    private static bool IsNumber(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    private static int ToInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static float ToFloat(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// With 4 5 6, index 7 gives 6 and index -1 gives 4. An empty array has to be caught first,
    /// because Clamp throws when its upper bound is -1.
    /// </summary>
    private static T At<T>(T[] values, int index, T none) => values.Length == 0 ? none : values[Math.Clamp(index, 0, values.Length - 1)];

    private static T[] Resized<T>(T[] values, int length)
    {
        // Resize may put a new array into the parameter only, so the caller has to store what
        // comes back. 4 5 6 becomes 4 5 6 0 0 at length 5, and 4 5 at length 2.
        Array.Resize(ref values, length);
        return values;
    }
}
