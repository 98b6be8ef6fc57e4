namespace Zorpa.Engine;

/// <summary>One colour, or several that run into each other from top to bottom.</summary>
public sealed class Gradient(params Colour[] colours)
{
    public IReadOnlyList<Colour> Colours => colours;

    public bool IsOpaque { get; } = colours.All(colour => colour.A >= 1);

    /// <summary>The colour at a share of the way.</summary>
    public Colour At(float share)
    {
        var place = Math.Clamp(share, 0, 1) * (colours.Length - 1);
        var index = (int)place;
        return index + 1 < colours.Length ? Colour.Lerp(colours[index], colours[index + 1], place - index) : colours[index];
    }

    /// <summary>Reads "#8FDDFF" or "#8FDDFF #E6F9FF".</summary>
    public static Gradient Parse(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is { Length: > 0 } colours
        ? new([.. colours.Select(Colour.Parse)])
        : throw new FormatException("There is no colour; write one or several, as in #8FDDFF #E6F9FF.");

    public static implicit operator Gradient(Colour colour) => new(colour);
}
