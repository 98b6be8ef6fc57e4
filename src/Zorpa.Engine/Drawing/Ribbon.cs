using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Lays a sprite along a line that may bend, from one cross-section to the next.</summary>
internal ref struct Ribbon
{
    private static readonly Sprite SoftLine = DrawSoftLine();

    private readonly Brush _brush;
    private readonly Texture _texture;
    private readonly PixelRect _region;
    private Section? _last;

    /// <param name="sprite">It lies from left to right along the line; without any the ribbon is white with soft edges.</param>
    public Ribbon(Brush brush, Sprite? sprite)
    {
        sprite = (sprite ?? SoftLine).For(brush.Screen);
        (_brush, _texture, _region) = (brush, brush.TextureOf(sprite.Atlas), sprite.Region);
    }

    /// <param name="place">In reference pixels, y up.</param>
    /// <param name="across">From there to the edge on the left of the line.</param>
    /// <param name="share">The part of the sprite that lies before it.</param>
    public void Add(Vector2 place, Vector2 across, float share, Colour colour)
    {
        var texel = _region.X + _region.Width * share;
        var section = new Section(
            new Vertex(Down(place + across), new Vector2(texel, _region.Y)),
            new Vertex(Down(place - across), new Vector2(texel, _region.Y + _region.Height)),
            colour);
        if (_last is { } last)
            _brush.Draw([last.Left, section.Left, section.Right, last.Right], _texture, [last.Colour, colour, colour, last.Colour]);
        _last = section;
    }

    /// <summary>What comes next is not joined to what was added before.</summary>
    public void Lift() => _last = null;

    private static Vector2 Down(Vector2 place) => new(place.X, -place.Y);

    private static Sprite DrawSoftLine()
    {
        const int Height = 32;
        const float Edge = 10;
        var picture = new Picture(4, Height);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < picture.Width; x++)
                picture[x, y] = Colour.White.WithAlpha(Ease.Smooth.At(Math.Min(1, Math.Min(y, Height - 1 - y) / Edge)));
        return picture.ToSprite("soft line");
    }

    private readonly record struct Section(Vertex Left, Vertex Right, Colour Colour);
}
