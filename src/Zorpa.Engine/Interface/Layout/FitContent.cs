namespace Zorpa.Engine;

/// <summary>Makes an element as large as its text, picture or layout wants to be.</summary>
public sealed class FitContent : LayoutPart
{
    private readonly float[] _wanted = new float[2];

    [Authored] public bool Width { get; set; }
    [Authored] public bool Height { get; set; }

    internal override void Measure(int axis)
    {
        if (!Fits(axis) || Object.Area is not { } area) return;
        _wanted[axis] = Demand.Of(area, Object.Get<LayoutItem>(), axis).Preferred;
        Place(axis);
    }

    /// <summary>Once more, as the element above may have got another size since, and anchors follow that.</summary>
    internal override void Place(int axis)
    {
        if (!Fits(axis) || Object.Area is not { } area) return;
        var size = area.Size;
        size[axis] = _wanted[axis];
        area.Resize(size);
    }

    private bool Fits(int axis) => axis == 0 ? Width : Height;
}
