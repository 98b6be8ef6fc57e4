namespace Zorpa;

/// <summary>A thing drawn as one picture, whose drawing layer can change: a tutorial raises what it speaks of.</summary>
public class BaseAnimatingSprite : BaseSceneObject
{
    private const string Raised = "Tutorial";

    protected Image? _renderer;

    private readonly List<Drawable> _pictures = [];

    public int SortOrder => _renderer!.Order;

    public string SortLayerName => LayerOf(_renderer!);

    /// <summary>The twin of a layer that lies above the tutorial's cover; a layer without one stays.</summary>
    public static string GetHigherLayerName(string layer) => DrawingLayers.Raise(layer, Raised);

    public static string GetNormalLayerName(string layer)
    {
        var normal = layer.Replace(Raised, "");
        return DrawingLayers.Has(normal) ? normal : layer;
    }

    public override void Init()
    {
        base.Init();
        _renderer = Object.Find<Image>();
    }

    public virtual void SetSort(string layerName) => _renderer!.DrawingLayer = layerName;

    public virtual void SetOrder(int order) => _renderer!.Order = order;

    public virtual void PullUpToHigherLayer() => ChangeLayer(_renderer, GetHigherLayerName);

    public virtual void RestoreHigherOrder() => ChangeLayer(_renderer, GetNormalLayerName);

    /// <summary>For things of several pictures: all change layers together, as far from each other as before.</summary>
    protected void SetSortOfAll(string layerName)
    {
        var shift = DrawingLayers.IndexOf(layerName) - DrawingLayers.IndexOf(SortLayerName);
        foreach (var picture in FindPictures())
        {
            var place = DrawingLayers.IndexOf(LayerOf(picture)) + shift;
            if (place >= 0 && place < DrawingLayers.Names.Count) picture.DrawingLayer = DrawingLayers.Names[place];
        }
    }

    protected void ChangeLayerOfAll(Func<string, string> change)
    {
        foreach (var picture in FindPictures()) ChangeLayer(picture, change);
    }

    /// <summary>All that is drawn of it, hidden parts too.</summary>
    protected List<Drawable> FindPictures()
    {
        _pictures.Clear();
        Object.FindAll(_pictures, withInactive: true);
        return _pictures;
    }

    protected static void ChangeLayer(Drawable? picture, Func<string, string> change)
    {
        if (!picture.Exists()) return;
        var before = LayerOf(picture);
        var layer = change(before);
        if (layer != before) picture.DrawingLayer = layer;
    }

    /// <summary>A picture without a layer of its own is drawn in that of its canvas.</summary>
    private static string LayerOf(Drawable picture) =>
        picture.DrawingLayer is not "" and var own ? own : picture.Object.FindAbove<Canvas>()?.DrawingLayer ?? SortingLayer.DEFAULT;
}
