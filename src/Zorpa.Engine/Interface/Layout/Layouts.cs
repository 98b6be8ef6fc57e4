namespace Zorpa.Engine;

/// <summary>
/// Brings the interface in order at the end of a step: canvases first, then the parts that arrange others.
/// What needs room tells so from the inside out, what gives room does so from the outside in; all widths before
/// all heights, because a text needs its width to know its height.
/// </summary>
internal sealed class Layouts
{
    private readonly Host _host;
    private readonly LiveList<Canvas> _canvases = new();

    /// <summary>Outer ones first, in the tree of <see cref="_sortedVersion"/>.</summary>
    private readonly List<LayoutPart> _parts = [];
    private readonly List<LayoutPart> _underWay = [];
    private int _sortedVersion = -1;

    public Layouts(Host host)
    {
        _host = host;
        host.Display.Resized += Step;
    }

    public void Add(Canvas canvas) => _canvases.Add(canvas);
    public void Remove(Canvas canvas) => _canvases.Remove(canvas);

    public void Add(LayoutPart part)
    {
        _parts.Add(part);
        _sortedVersion = -1;
    }

    public void Remove(LayoutPart part) => _parts.Remove(part);

    public void FitCanvases()
    {
        foreach (var canvas in _canvases) canvas.Fit();
    }

    public void Step()
    {
        FitCanvases();
        if (_parts.Count == 0) return;
        if (_sortedVersion != _host.TreeVersion) Sort(_parts);
        _sortedVersion = _host.TreeVersion;

        // Whoever hears of a new size may add and remove parts.
        _underWay.AddRange(_parts);
        Arrange(_underWay);
        _underWay.Clear();
    }

    /// <summary>
    /// Arranges an object and all below it now, also what was moved by hand since the last time. The object may still be
    /// inactive, so that a list can be filled and scrolled before it is seen.
    /// </summary>
    public static void ArrangeNow(SceneObject root)
    {
        var parts = new List<LayoutPart>();
        Collect(root, parts);
        Sort(parts);
        Arrange(parts);
    }

    private static void Collect(SceneObject place, List<LayoutPart> parts)
    {
        foreach (var component in place.Components)
        {
            if (component is not LayoutPart { IsEnabled: true } part || !part.Exists()) continue;
            part.Forget();
            parts.Add(part);
        }
        foreach (var child in place.Children)
            if (child.IsActive && child.Exists()) Collect(child, parts);
    }

    private static void Sort(List<LayoutPart> parts)
    {
        foreach (var part in parts) part.FindRank();
        parts.Sort(static (a, b) => a.Rank.CompareTo(b.Rank));
    }

    private static void Arrange(List<LayoutPart> parts)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            for (var i = parts.Count - 1; i >= 0; i--) Arrange(parts[i], axis, isMeasuring: true);
            foreach (var part in parts) Arrange(part, axis, isMeasuring: false);
        }
    }

    /// <summary>What can't be arranged is reported once and left as it is.</summary>
    private static void Arrange(LayoutPart part, int axis, bool isMeasuring)
    {
        if (!part.Exists() || !part.IsEnabled) return;
        try
        {
            if (isMeasuring) part.Measure(axis);
            else part.Place(axis);
        }
        catch (Exception error)
        {
            part.Host.Log.Error(part, error);
            part.IsEnabled = false;
        }
    }
}
