namespace Zorpa.Engine;

/// <summary>A number that chance chooses anew each time: "1..2" is anything between, "1.5" always the same.</summary>
public readonly record struct NumberRange(float From, float To)
{
    public static NumberRange Parse(string text)
    {
        var dots = text.IndexOf("..", StringComparison.Ordinal);
        return dots < 0
            ? TextValue.Read<float>(text)
            : new NumberRange(TextValue.Read<float>(text[..dots]), TextValue.Read<float>(text[(dots + 2)..]));
    }

    public float Pick(Random dice) => From + (To - From) * dice.NextSingle();

    /// <summary>A whole number, each with the same chance.</summary>
    public int PickWhole(Random dice) => dice.Next((int)From, (int)To + 1);

    public static implicit operator NumberRange(float number) => new(number, number);
}
