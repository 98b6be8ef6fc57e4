namespace Zorpa;

/// <summary>One of the canvases that all scenes share.</summary>
public sealed class UICanvas : Component
{
    [Authored] public UICanvasType CanvasType { get; set; }
    [Authored] public string LayerName { get; set; } = SortingLayer.UI;

    public void OnInit() { }

    /// <summary>Every scene brings its own main camera, on which the canvas hangs from now on.</summary>
    public void OnSceneLoad()
    {
        var canvas = Object.Need<Canvas>();
        canvas.IsFixed = false;
        canvas.DrawingLayer = LayerName;
    }
}
