using System.Numerics;

namespace Zorpa.Engine;

/// <summary>The way that an object came, as far as it is still seen.</summary>
internal sealed class TrailLine(Trail trail) : Trace
{
    /// <summary>Who moves less than that stands still, in reference pixels.</summary>
    private const float LeastMove = 0.5f;

    private Knot[] _knots = [];
    private int _count;

    private readonly record struct Knot(Vector2 Place, double Time);

    public override bool IsOver => _count < 2 || HasFaded(_knots[_count - 1]);

    public void Clear() => _count = 0;

    /// <summary>Goes on to where the object is now.</summary>
    public void Follow(Vector2 place)
    {
        var now = trail.Now;
        if (_count > 0)
        {
            ref var last = ref _knots[_count - 1];
            var stands = Vector2.DistanceSquared(place, last.Place) < LeastMove * LeastMove;
            if (stands || last.Time == now)
            {
                last = new Knot(stands ? last.Place : place, now);
                return;
            }
        }
        if (_count == _knots.Length) MakeRoom();
        _knots[_count++] = new Knot(place, now);
    }

    public override void Draw(Brush brush)
    {
        var knots = Seen;
        var length = 0f;
        for (var i = 1; i < knots.Length; i++) length += Vector2.Distance(knots[i - 1].Place, knots[i].Place);
        if (length == 0) return;

        // A short one is slim too, so that it grows out of its object and draws back into it.
        var width = trail.Width * Math.Min(1, length / trail.Width);
        var ribbon = new Ribbon(brush, trail.Sprite);
        var along = Along(knots, knots.Length - 1);
        Add(ref ribbon, knots[^1].Place + along * width / 2, along, width, 0, fade: 0);
        var passed = 0f;
        for (var i = knots.Length - 1; i >= 0; i--)
        {
            along = Along(knots, i);
            Add(ref ribbon, knots[i].Place, along, width, passed / length, fade: 1);
            if (i > 0) passed += Vector2.Distance(knots[i - 1].Place, knots[i].Place);
        }
        Add(ref ribbon, knots[0].Place - along * width / 2, along, width, 1, fade: 0);
    }

    /// <summary>The knots that have not faded, oldest first.</summary>
    private ReadOnlySpan<Knot> Seen
    {
        get
        {
            var first = 0;
            while (first < _count && HasFaded(_knots[first])) first++;
            return _knots.AsSpan(first, _count - first);
        }
    }

    private bool HasFaded(Knot knot) => trail.Host.Clock.HasPassed(knot.Time, trail.Life, trail.Now);

    private void Add(ref Ribbon ribbon, Vector2 place, Vector2 along, float width, float share, float fade)
    {
        var colour = trail.ColourOverLength.At(share);
        var across = new Vector2(-along.Y, along.X) * (width / 2 * trail.WidthOverLength.At(share));
        ribbon.Add(place, across, 1 - share, colour.WithAlpha(colour.A * fade));
    }

    /// <summary>The direction of the way at a knot: between those of its two sides.</summary>
    private static Vector2 Along(ReadOnlySpan<Knot> knots, int index)
    {
        var (before, after) = (Math.Max(index - 1, 0), Math.Min(index + 1, knots.Length - 1));
        var way = knots[after].Place - knots[before].Place;
        if (way == Vector2.Zero) way = knots[after].Place - knots[index].Place;
        return way == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(way);
    }

    private void MakeRoom()
    {
        var seen = Seen;
        seen.CopyTo(_knots);
        _count = seen.Length;
        if (_count > _knots.Length / 2 || _count == 0) Array.Resize(ref _knots, Math.Max(32, _knots.Length * 2));
    }
}
