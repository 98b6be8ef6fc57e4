namespace Zorpa.Engine;

/// <summary>
/// One direction, across or down, of a sprite that is laid over a length: whole, with borders that keep their size,
/// or repeated. It consists of pieces, each of which stretches evenly.
/// </summary>
internal readonly struct SpriteAxis
{
    /// <summary>Where the length begins, and how long it is.</summary>
    public required float Start { get; init; }
    public required float Length { get; init; }

    /// <summary>The sprite's own length, and the part of it that is not empty.</summary>
    public required float Size { get; init; }
    public required (float From, float To) Visible { get; init; }

    /// <summary>The atlas pixel where the visible part begins, and atlas pixels per reference pixel.</summary>
    public required float Texel { get; init; }
    public required float Scale { get; init; }

    public (float Low, float High) Border { get; init; }
    public bool IsTiled { get; init; }

    public bool IsMirrored { get; init; }

    public int Count => IsTiled ? (int)MathF.Ceiling(Length / Size) : Border is (0, 0) ? 1 : 3;

    public Piece this[int index]
    {
        get
        {
            var (from, to, start, end) = Section(index);
            var stretch = to > from ? (end - start) / (to - from) : 0;
            var seenFrom = Math.Clamp(from, Visible.From, Visible.To);
            var seenTo = Math.Clamp(to, Visible.From, Visible.To);
            return new Piece(
                Place(start + (seenFrom - from) * stretch),
                Place(start + (seenTo - from) * stretch),
                Texel + (seenFrom - Visible.From) * Scale,
                Texel + (seenTo - Visible.From) * Scale);
        }
    }

    /// <summary>A stretch of the sprite and the stretch of the length that it covers.</summary>
    private (float From, float To, float Start, float End) Section(int index)
    {
        if (IsTiled)
        {
            var start = index * Size;
            var end = Math.Min(start + Size, Length);
            return (0, end - start, start, end);
        }
        if (Border is (0, 0)) return (0, Size, 0, Length);

        // Where there is less room than the borders need, they shrink alike.
        var shrink = Math.Min(1, Length / (Border.Low + Border.High));
        var (low, high) = (Border.Low * shrink, Border.High * shrink);
        return index switch
        {
            0 => (0, Border.Low, 0, low),
            1 => (Border.Low, Size - Border.High, low, Length - high),
            _ => (Size - Border.High, Size, Length - high, Length),
        };
    }

    private float Place(float along) => Start + (IsMirrored ? Length - along : along);

    public readonly record struct Piece(float Start, float End, float TexelStart, float TexelEnd)
    {
        public bool IsEmpty => Start == End || TexelStart == TexelEnd;
    }
}
