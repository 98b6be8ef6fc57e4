using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// Something that no sprite shows: a form, words. It never changes its looks; whoever wants others makes another figure.
/// So the same one at the same place leaves the picture as it was.
/// </summary>
internal abstract class Figure : IDisposable
{
    /// <summary>True when it consists of parts that lie on each other; half faded, they would shine through.</summary>
    public virtual bool OverlapsItself => false;

    /// <param name="canvas">One unit is one reference pixel around the object's place, y down.</param>
    public abstract void Paint(SKCanvas canvas, Palette palette);

    public abstract void Dispose();
}
