using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// What rect="…" says: where an area lies in its parent's, and its size. How it is written stands in content/README.md.
/// </summary>
internal readonly record struct AreaPlace(AreaPlace.Span X, AreaPlace.Span Y, Vector2 Pivot)
{
    private static readonly Dictionary<string, Vector2> Points = new()
    {
        ["topleft"] = new(0, 1),
        ["top"] = new(0.5f, 1),
        ["topright"] = new(1, 1),
        ["left"] = new(0, 0.5f),
        ["center"] = new(0.5f),
        ["right"] = new(1, 0.5f),
        ["bottomleft"] = new(0, 0),
        ["bottom"] = new(0.5f, 0),
        ["bottomright"] = new(1, 0),
    };

    /// <summary>Reads it. Only where a template with a size of its own is used may the size be left out.</summary>
    public static AreaPlace Parse(string text, AreaPlace? old = null)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var pivot = old?.Pivot ?? Points["center"];
        if (words is [.. var before, "pivot", var point]) (words, pivot) = (before, PointOf(point));
        return words switch
        {
            ["stretch"] => Stretched(default, pivot),
            ["stretch", var margins] => Stretched(TextValue.Sides(margins), pivot),
            [var word, var margins, var y, var height] when word.Split('/')[0] == "stretchx" =>
                new(Margins(margins), Span.At(Anchor(word, ["bottom", "center", "top"]), Number(y), Number(height)), pivot),
            [var word, var margins, var x, var width] when word.Split('/')[0] == "stretchy" => new(
                Span.At(Anchor(word, ["left", "center", "right"]), Number(x), Number(width)),
                Margins(margins, isUpright: true), pivot),
            [var word, var offset, var size] => At(PointOf(word), Point(offset), Point(size), pivot),
            [var word, var offset] when old is { X.IsStretched: false, Y.IsStretched: false } same =>
                At(PointOf(word), Point(offset), new Vector2(same.X.Size, same.Y.Size), pivot),
            _ => throw TextValue.Wrong(text, "a place, x,y and width,height, as in center 0,0 560,720, or stretch with margins"),
        };
    }

    public void Apply(Area area)
    {
        area.Pivot = Pivot;
        area.AnchorMin = new Vector2(X.AnchorMin, Y.AnchorMin);
        area.AnchorMax = new Vector2(X.AnchorMax, Y.AnchorMax);
        area.SizeDelta = new Vector2(X.SizeDelta, Y.SizeDelta);
        area.AnchoredPosition = new Vector2(X.PositionOf(Pivot.X), Y.PositionOf(Pivot.Y));
    }

    private static AreaPlace At(Vector2 point, Vector2 offset, Vector2 size, Vector2 pivot) =>
        new(Span.At(point.X, offset.X, size.X), Span.At(point.Y, offset.Y, size.Y), pivot);

    private static AreaPlace Stretched(Border margins, Vector2 pivot) =>
        new(Span.Between(margins.Left, margins.Right), Span.Between(margins.Bottom, margins.Top), pivot);

    private static Span Margins(string text, bool isUpright = false) => TextValue.Numbers(text, "a margin") switch
    {
        [var both] => Span.Between(both, both),
        [var top, var bottom] when isUpright => Span.Between(bottom, top),
        [var left, var right] => Span.Between(left, right),
        _ => throw TextValue.Wrong(text, isUpright ? "one margin, or top,bottom" : "one margin, or left,right"),
    };

    /// <summary>The axis that is not stretched hangs on one of its ends or on its middle.</summary>
    private static float Anchor(string word, string[] names)
    {
        var name = word.Contains('/') ? word[(word.IndexOf('/') + 1)..] : "center";
        var index = Array.IndexOf(names, name);
        return index >= 0 ? index / 2f : throw NoPlace(word, names);
    }

    private static Vector2 PointOf(string word) => Points.TryGetValue(word, out var point)
        ? point
        : throw NoPlace(word, Points.Keys);

    private static FormatException NoPlace(string word, IEnumerable<string> places) =>
        new($"\"{word}\" is no place in a rectangle; {Nearest.Hint(word, places)}");

    private static Vector2 Point(string text) => TextValue.Read<Vector2>(text);

    private static float Number(string text) => TextValue.Read<float>(text);

    /// <summary>One axis: a size at an anchor, or the whole parent less a margin at both ends.</summary>
    internal readonly record struct Span(bool IsStretched, float Anchor, float Start, float Size, float End)
    {
        public float AnchorMin => IsStretched ? 0 : Anchor;
        public float AnchorMax => IsStretched ? 1 : Anchor;
        public float SizeDelta => IsStretched ? -Start - End : Size;

        public static Span At(float anchor, float offset, float size) => new(false, anchor, offset, size, 0);
        public static Span Between(float start, float end) => new(true, 0, start, 0, end);

        /// <summary>The rectangle is the same with any pivot; that only stays in place while it turns or grows.</summary>
        public float PositionOf(float pivot) =>
            IsStretched ? Start - pivot * (Start + End) : Start + (pivot - Anchor) * Size;
    }
}
