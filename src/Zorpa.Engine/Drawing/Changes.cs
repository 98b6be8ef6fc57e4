using System.Numerics;
using System.Runtime.InteropServices;

namespace Zorpa.Engine;

/// <summary>Where a picture is out of date, in a few rectangles: each costs something, and so does each pixel.</summary>
/// <param name="tile">All consist of whole tiles of that size.</param>
internal sealed class Changes(Vector2 tile)
{
    private const int Most = 16;

    /// <summary>Pixels that are painted as fast as one more rectangle begins.</summary>
    private const float Worth = 4000;

    /// <summary>From this share of the picture on it costs less to paint all of it.</summary>
    private const float Much = 0.6f;

    private readonly List<Bounds> _parts = [];
    private Bounds _all;

    public ReadOnlySpan<Bounds> Parts => CollectionsMarshal.AsSpan(_parts);

    /// <summary>How many pixels they are together.</summary>
    public float Pixels
    {
        get
        {
            var sum = 0f;
            foreach (var part in _parts) sum += Area(part);
            return sum;
        }
    }

    /// <summary>Each tile that has changed, once.</summary>
    public IEnumerable<Bounds> Tiles
    {
        get
        {
            for (var y = 0f; y < _all.Max.Y; y += tile.Y)
                for (var x = 0f; x < _all.Max.X; x += tile.X)
                {
                    var corner = new Vector2(x, y);
                    var one = new Bounds(corner, corner + tile).Within(_all);
                    if (_parts.Exists(part => part.Contains(one.Center))) yield return one;
                }
        }
    }

    public void Begin(Bounds all)
    {
        _all = all;
        _parts.Clear();
    }

    public void AddAll()
    {
        _parts.Clear();
        _parts.Add(_all);
    }

    /// <summary>Joins the part that it makes least larger, unless it is far from all of them.</summary>
    public void Add(Bounds pixels)
    {
        var part = pixels.Within(_all).InTiles(tile).Within(_all);
        if (part.Width <= 0 || part.Height <= 0) return;
        var (best, leastWaste) = (-1, _parts.Count < Most ? Worth : float.PositiveInfinity);
        for (var i = 0; i < _parts.Count; i++)
        {
            var waste = Area(_parts[i].Including(part)) - Area(_parts[i]) - Area(part);
            if (waste < leastWaste) (best, leastWaste) = (i, waste);
        }
        if (best < 0) _parts.Add(part);
        else _parts[best] = _parts[best].Including(part);
    }

    /// <summary>What grew together is one part.</summary>
    public void Join()
    {
        for (var i = _parts.Count - 1; i > 0; i--)
        {
            var part = _parts[i];
            _parts.RemoveAt(i);
            Add(part);
        }
        if (Pixels > Much * Area(_all)) AddAll();
    }

    private static float Area(Bounds part) => part.Width * part.Height;
}
