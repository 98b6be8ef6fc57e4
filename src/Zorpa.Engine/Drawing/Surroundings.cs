namespace Zorpa.Engine;

/// <summary>
/// What drawables get from the objects above them. All that stand below the same canvas, groups and masks share one.
/// </summary>
internal sealed class Surroundings
{
    public static readonly Surroundings None = new();

    private readonly Surroundings? _above;
    private readonly Group? _group;
    private readonly Canvas? _canvas;
    private readonly SortingGroup? _sorting;

    private Surroundings() { }

    /// <summary>What a component changes for everything below its object.</summary>
    public Surroundings(Surroundings above, Component component)
    {
        _above = above;
        _group = component as Group;
        _canvas = component as Canvas ?? above._canvas;
        _sorting = component as SortingGroup ?? above._sorting;
        Mask = component as Mask ?? above.Mask;
    }

    /// <summary>The nearest mask; those further out are around that one.</summary>
    public Mask? Mask { get; }

    /// <summary>Product of all groups above.</summary>
    public Colour Tint { get; private set; } = Colour.White;

    /// <summary>To be called for the outer ones first.</summary>
    public void Refresh() => Tint = _above!.Tint * (_group is null ? Colour.White : _group.Tint.WithAlpha(Math.Clamp(_group.Alpha, 0, 1)));

    /// <summary>
    /// Within a canvas the tree decides, so that nothing changes places when an interface element is turned in space.
    /// </summary>
    public DrawingOrder PlaceOf(Component thing, string layer, int order, int tree)
    {
        if (_canvas is null || layer != "" && layer != _canvas.DrawingLayer)
            return new DrawingOrder(DrawingLayers.IndexOf(layer == "" ? DrawingLayers.Default : layer), order, Depth(thing), tree, _sorting);
        return new DrawingOrder(DrawingLayers.IndexOf(_canvas.DrawingLayer), _canvas.Order + order, Depth(_canvas), tree, _sorting);
    }

    /// <summary>Rounded, so that equal depths stay equal however their numbers came about.</summary>
    private static float Depth(Component thing) => MathF.Round(thing.Transform.Matrix.M43, 4);
}
