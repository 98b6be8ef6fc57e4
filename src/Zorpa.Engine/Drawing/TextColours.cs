namespace Zorpa.Engine;

/// <summary>The colours that tags in a text may name.</summary>
internal static class TextColours
{
    /// <summary>Reads "#RRGGBB", "#RRGGBBAA" or a plain name.</summary>
    public static Colour? Find(ReadOnlySpan<char> text) => text switch
    {
        ['#', ..] when Colour.TryParse(text, out var colour) => colour,
        "white" => Colour.White,
        "black" => Colour.Black,
        "grey" or "gray" => new Colour(0.5f, 0.5f, 0.5f),
        "red" => new Colour(1, 0, 0),
        "orange" => new Colour(1, 0.65f, 0),
        "yellow" => new Colour(1, 1, 0),
        "green" => new Colour(0, 0.5f, 0),
        "blue" => new Colour(0, 0, 1),
        "purple" => new Colour(0.5f, 0, 0.5f),
        _ => null,
    };
}
