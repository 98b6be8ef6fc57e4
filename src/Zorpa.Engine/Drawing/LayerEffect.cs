using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>Lays the objects of one layer once more over the whole picture, in another way. Its usual place is the camera.</summary>
public abstract class LayerEffect : Component
{
    /// <summary>Of the objects themselves, not the layer that they are drawn in.</summary>
    [Authored] public string TargetLayer { get; set; } = "";

    /// <summary>How all of them together come into the picture.</summary>
    /// <param name="scale">Pixels of the picture for one reference pixel.</param>
    internal abstract SKPaint MakePaint(float scale);
}
