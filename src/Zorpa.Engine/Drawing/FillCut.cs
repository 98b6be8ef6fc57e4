using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Cuts pieces of a picture down to the part that its fill shows.</summary>
internal readonly struct FillCut
{
    private const int MostCorners = 8;

    private readonly ImageFill _fill;
    private readonly Vector2 _point;
    private readonly Vector2 _first;
    private readonly Vector2 _last;
    private readonly float _amount;

    /// <param name="frame">What the fill runs over, y down.</param>
    /// <param name="start">Where a radial one begins, in degrees clockwise from the top.</param>
    public FillCut(ImageFill fill, float amount, float start, Bounds frame)
    {
        _fill = fill;
        _amount = Math.Clamp(amount, 0, 1);
        var reach = frame.Min + frame.Size * _amount;
        var rest = frame.Max - frame.Size * _amount;
        (_point, _first) = fill switch
        {
            ImageFill.Right => (reach, -Vector2.UnitX),
            ImageFill.Left => (rest, Vector2.UnitX),
            ImageFill.Down => (reach, -Vector2.UnitY),
            ImageFill.Up => (rest, Vector2.UnitY),
            _ => (frame.Center, default),
        };
        if (!IsRadial) return;
        var sweep = _amount * 360;
        if (fill == ImageFill.Counterclockwise) start -= sweep;
        _first = Inward(start);
        _last = -Inward(start + sweep);
    }

    private bool IsRadial => _fill >= ImageFill.Clockwise;

    public void Draw(ReadOnlySpan<Vertex> piece, Brush brush, Texture texture)
    {
        if (_amount <= 0) return;
        if (_amount >= 1)
        {
            brush.Draw(piece, texture);
            return;
        }
        Span<Vertex> first = stackalloc Vertex[MostCorners];
        first = first[..Keep(piece, first, _first)];
        if (!IsRadial)
        {
            brush.Draw(first, texture);
            return;
        }
        // Up to half a turn is what lies within both edges; more is everything within either.
        Span<Vertex> second = stackalloc Vertex[MostCorners];
        if (_amount <= 0.5f)
        {
            brush.Draw(second[..Keep(first, second, _last)], texture);
            return;
        }
        brush.Draw(first, texture);
        Span<Vertex> outside = stackalloc Vertex[MostCorners];
        outside = outside[..Keep(piece, outside, -_first)];
        brush.Draw(second[..Keep(outside, second, _last)], texture);
    }

    /// <summary>The side of a ray that a clockwise sweep enters.</summary>
    private static Vector2 Inward(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector2(cos, sin);
    }

    /// <summary>Keeps what lies on the inner side of a straight line through the point.</summary>
    private int Keep(ReadOnlySpan<Vertex> corners, Span<Vertex> kept, Vector2 inward)
    {
        var count = 0;
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            var (sideA, sideB) = (Vector2.Dot(a.Place - _point, inward), Vector2.Dot(b.Place - _point, inward));
            if (sideA >= 0) kept[count++] = a;
            if (sideA >= 0 != sideB >= 0) kept[count++] = Vertex.Lerp(a, b, sideA / (sideA - sideB));
        }
        return count;
    }
}
