namespace Zorpa;

/// <summary>A thing drawn as one picture, whose drawing layer can change: a tutorial raises what it speaks of.</summary>
public class BaseAnimatingSprite : BaseSceneObject
{
    private const string Raised = "Tutorial";

    protected Image? _renderer;

    public int SortOrder => _renderer!.Order;

    /// <summary>A picture without a layer of its own is drawn in that of its canvas.</summary>
    public string SortLayerName =>
        _renderer!.DrawingLayer is not "" and var own ? own : _renderer.Object.FindAbove<Canvas>()?.DrawingLayer ?? SortingLayer.DEFAULT;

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

    public virtual void PullUpToHigherLayer() => ChangeLayer(GetHigherLayerName);

    public virtual void RestoreHigherOrder() => ChangeLayer(GetNormalLayerName);

    private void ChangeLayer(Func<string, string> change)
    {
        if (!_renderer.Exists()) return;
        var layer = change(SortLayerName);
        if (layer != SortLayerName) _renderer.DrawingLayer = layer;
    }
}
