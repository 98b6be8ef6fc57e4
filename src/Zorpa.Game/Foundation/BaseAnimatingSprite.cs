namespace Zorpa;

/// <summary>A thing drawn as one picture, whose drawing layer can change: a tutorial raises what it speaks of.</summary>
public class BaseAnimatingSprite : BaseSceneObject
{
    private const string Raised = "Tutorial";

    protected Image? _renderer;

    public int SortOrder => _renderer!.Order;
    public string SortLayerName => _renderer!.DrawingLayer;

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

    public virtual void PullUpToHigherLayer()
    {
        if (_renderer.Exists()) _renderer.DrawingLayer = GetHigherLayerName(_renderer.DrawingLayer);
    }

    public virtual void RestoreHigherOrder()
    {
        if (_renderer.Exists()) _renderer.DrawingLayer = GetNormalLayerName(_renderer.DrawingLayer);
    }
}
