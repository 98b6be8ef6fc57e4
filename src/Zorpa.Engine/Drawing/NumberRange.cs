namespace Zorpa.Engine;

/// <summary>A number that chance chooses anew each time: "1..2" is anything between, "1.5" always the same.</summary>
public readonly record struct NumberRange(float From, float To)
{
    public static NumberRange Parse(string text)
    {
        var dots = text.IndexOf("..", StringComparison.Ordinal);
        if (dots < 0) return TextValue.Read<float>(text);
        var range = new NumberRange(TextValue.Read<float>(text[..dots]), TextValue.Read<float>(text[(dots + 2)..]));
        return range.From <= range.To ? range : throw new FormatException($"\"{text}\" goes down; write the smaller number first.");
    }

    public float Pick(Random dice) => From + (To - From) * dice.NextSingle();

    /// <summary>A whole number, each with the same chance.</summary>
    public int PickWhole(Random dice) => dice.Next((int)From, (int)To + 1);

    public static implicit operator NumberRange(float number) => new(number, number);
}
