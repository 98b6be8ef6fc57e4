using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Everything that one picture shows and where, from back to front, before any of it is painted.</summary>
internal sealed partial class Sketch
{
    /// <summary>The index for what is seen as a whole.</summary>
    public const int NoStencil = -1;

    private readonly List<Stroke> _strokes = [];
    private readonly List<Stencil> _stencils = [];
    private readonly List<Cutout> _cutouts = [];
    private readonly List<Corner> _corners = [];

    /// <summary>For each stroke a number that no other one has had, and that it keeps while it stays the same.</summary>
    private readonly List<long> _editions = [];

    private long _firstEdition;

    public View View { get; private set; }
    public Colour Background { get; private set; }

    /// <summary>What else is done with some of the strokes when all are painted.</summary>
    public List<LayerEffect> Effects { get; } = [];

    public ReadOnlySpan<Stroke> Strokes => CollectionsMarshal.AsSpan(_strokes);
    public ReadOnlySpan<Stencil> Stencils => CollectionsMarshal.AsSpan(_stencils);
    public ReadOnlySpan<Cutout> Cutouts => CollectionsMarshal.AsSpan(_cutouts);

    public void Begin(in View view, Colour background, List<LayerEffect> effects, Sketch last)
    {
        _firstEdition = last._firstEdition + last._strokes.Count;
        (View, Background) = (view, background);
        Effects.Clear();
        Effects.AddRange(effects);
        _strokes.Clear();
        _stencils.Clear();
        _cutouts.Clear();
        _corners.Clear();
        _places.Clear();
        _isKept.Clear();
        _editions.Clear();
    }

    public void Add(in Stroke stroke)
    {
        _editions.Add(_firstEdition + _strokes.Count);
        _strokes.Add(stroke);
        _isKept.Add(false);
    }

    public long EditionOf(int stroke) => _editions[stroke];

    /// <summary>Whether it came with this picture, or with the way it looks now.</summary>
    public bool IsNew(int stroke) => _editions[stroke] >= _firstEdition;

    /// <summary>Gives back its index.</summary>
    public int Add(in Stencil stencil)
    {
        _stencils.Add(stencil);
        return _stencils.Count - 1;
    }

    /// <summary>How a mask lies here, if something was drawn through it already.</summary>
    public int Find(Mask mask)
    {
        var index = _stencils.Count - 1;
        while (index >= 0 && _stencils[index].Mask != mask) index--;
        return index;
    }

    /// <summary>The pixels that show through a mask at most.</summary>
    public Bounds SeenThrough(int stencil) => stencil == NoStencil ? View.All : _stencils[stencil].Seen;

    /// <param name="colours">One for all corners, or one for each.</param>
    public void Add(Texture texture, ReadOnlySpan<Vertex> corners, in Matrix3x2 toPixels, ReadOnlySpan<SKColor> colours)
    {
        if (corners.Length < 3) return;
        var first = _corners.Count;
        for (var i = 0; i < corners.Length; i++)
        {
            var place = Vector2.Transform(corners[i].Place, toPixels);
            _corners.Add(new Corner(place, corners[i].Texel, colours[colours.Length == 1 ? 0 : i]));
        }
        _cutouts.Add(new Cutout(texture, first.._corners.Count));
    }

    public ReadOnlySpan<Corner> CornersOf(in Cutout cutout) => CollectionsMarshal.AsSpan(_corners)[cutout.Corners];

    /// <summary>The pixels that a cutout lies on.</summary>
    public Bounds Around(in Cutout cutout)
    {
        var corners = CornersOf(cutout);
        var around = new Bounds(corners[0].Place, corners[0].Place);
        foreach (ref readonly var corner in corners[1..])
            around = new Bounds(Vector2.Min(around.Min, corner.Place), Vector2.Max(around.Max, corner.Place));
        return around;
    }

    /// <summary>The pixels that some cutouts lie on together.</summary>
    public Bounds Around(Range cutouts)
    {
        Bounds? all = null;
        foreach (ref readonly var cutout in Cutouts[cutouts])
        {
            var one = Around(cutout);
            all = all?.Including(one) ?? one;
        }
        return all ?? default;
    }
}
