namespace Zorpa.Engine;

/// <summary>Makes an element as large as its text, picture or layout wants to be.</summary>
public sealed class FitContent : LayoutPart
{
    [Authored] public bool Width { get; set; }
    [Authored] public bool Height { get; set; }

    internal override void Measure(int axis)
    {
        if (!(axis == 0 ? Width : Height) || Object.Area is not { } area) return;
        var size = area.Size;
        size[axis] = Demand.Of(area, Object.Get<LayoutItem>(), axis).Preferred;
        area.Resize(size);
    }
}
