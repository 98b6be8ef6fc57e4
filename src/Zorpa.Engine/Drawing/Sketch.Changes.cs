using System.Runtime.InteropServices;

namespace Zorpa.Engine;

// What two pictures don't have in common.
internal sealed partial class Sketch
{
    /// <summary>Where the stroke of a drawable is, made only when somebody has to be searched.</summary>
    private readonly Dictionary<Drawable, int> _places = [];

    /// <summary>Which strokes are in the next picture, too.</summary>
    private readonly List<bool> _isKept = [];

    /// <summary>Collects where the picture of the last sketch is out of date.</summary>
    public void FindChanges(Sketch last, Changes changes)
    {
        // What lies over the whole picture can't be painted in parts.
        if (View.All != last.View.All || Background != last.Background || Effects.Count + last.Effects.Count > 0)
        {
            changes.AddAll();
            return;
        }
        FindChangedStencils(last, changes);
        // Who came to lie behind something that was behind it has changed, too.
        var next = 0;
        for (var i = 0; i < _strokes.Count; i++)
        {
            ref readonly var stroke = ref Strokes[i];
            var place = last.PlaceOf(stroke.Source, next);
            if (place >= next && IsSame(stroke, last, last.Strokes[place]))
                (last._isKept[place], _editions[i]) = (true, last._editions[place]);
            else Add(stroke, changes);
            next = Math.Max(next, place + 1);
        }
        for (var i = 0; i < last._strokes.Count; i++)
            if (!last._isKept[i]) last.Add(last.Strokes[i], changes);
    }

    /// <summary>Whatever is seen through a mask has changed with it.</summary>
    private void FindChangedStencils(Sketch last, Changes changes)
    {
        foreach (ref readonly var stencil in Stencils)
            foreach (ref readonly var old in last.Stencils)
            {
                if (stencil.Mask != old.Mask || IsSame(stencil, last, old)) continue;
                changes.Add(stencil.Seen);
                changes.Add(old.Seen);
            }
    }

    /// <param name="likely">Where it is when nothing came or went before it.</param>
    private int PlaceOf(Drawable source, int likely)
    {
        if (likely < _strokes.Count && _strokes[likely].Source == source) return likely;
        if (_places.Count == 0)
            for (var i = 0; i < _strokes.Count; i++) _places.Add(_strokes[i].Source, i);
        return _places.GetValueOrDefault(source, -1);
    }

    private Mask? MaskAt(int stencil) => stencil == NoStencil ? null : _stencils[stencil].Mask;

    private bool IsSame(in Stroke stroke, Sketch last, in Stroke old) =>
        stroke.Look == old.Look && stroke.Figure == old.Figure && MaskAt(stroke.Stencil) == last.MaskAt(old.Stencil)
        && (stroke.Figure is null || stroke.Tint == old.Tint && stroke.ToPixels == old.ToPixels)
        && IsSame(stroke.Cutouts, last, old.Cutouts);

    private bool IsSame(in Stencil stencil, Sketch last, in Stencil old) =>
        MaskAt(stencil.Outer) == last.MaskAt(old.Outer)
        && stencil.ToPixels == old.ToPixels && stencil.Path == old.Path && stencil.Rect == old.Rect
        && stencil.Cutouts.HasValue == old.Cutouts.HasValue && IsSame(stencil.Cutouts ?? default, last, old.Cutouts ?? default);

    private bool IsSame(Range cutouts, Sketch last, Range oldCutouts)
    {
        var all = Cutouts[cutouts];
        var old = last.Cutouts[oldCutouts];
        if (all.Length != old.Length) return false;
        for (var i = 0; i < all.Length; i++)
        {
            var corners = MemoryMarshal.AsBytes(CornersOf(all[i]));
            if (all[i].Texture != old[i].Texture || !corners.SequenceEqual(MemoryMarshal.AsBytes(last.CornersOf(old[i])))) return false;
        }
        return true;
    }

    private void Add(in Stroke stroke, Changes changes)
    {
        if (stroke.Figure is not null) changes.Add(stroke.Seen);
        else
            foreach (ref readonly var cutout in Cutouts[stroke.Cutouts]) changes.Add(Around(cutout).Within(stroke.Seen));
    }
}
