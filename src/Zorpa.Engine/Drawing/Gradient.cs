namespace Zorpa.Engine;

/// <summary>One colour, or several that run into each other from top to bottom.</summary>
public sealed class Gradient(params Colour[] colours)
{
    public IReadOnlyList<Colour> Colours => colours;

    /// <summary>Reads "#8FDDFF" or "#8FDDFF #E6F9FF".</summary>
    public static Gradient Parse(string text) =>
        new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Colour.Parse)]);

    public static implicit operator Gradient(Colour colour) => new(colour);
}
