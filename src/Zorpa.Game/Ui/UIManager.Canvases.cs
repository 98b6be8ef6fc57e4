using System.Numerics;

namespace Zorpa;

/// <summary>Canvases, and the one dimmer that they share.</summary>
public sealed partial class UIManager
{
    private const float FadeTime = 0.15f;

    [Authored("dimmer")] private SceneObject? _dimBg;

    /// <summary>What always stands around the town.</summary>
    [Authored] private Group _surroundings = null!;

    private Tween? _makingWay;

    /// <summary>How popups and the dimmer go, in its state "Disappear".</summary>
    [Authored] private ClipSet _popupClips = null!;

    /// <summary>The screen right below which it lies. No button of the town sticks out behind that one.</summary>
    private BaseUI? Dimmed
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _makingWay?.Stop();
            _makingWay = Tween.Fade(_surroundings, value.Exists() ? 0 : 1, FadeTime);
        }
    }

    /// <summary>How many times as high as wide the screen is.</summary>
    public static float ScreenRatio => Host.Current.Display.Size.Y / Host.Current.Display.Size.X;

    public static SceneObject? GetCanvasTransform(UICanvasType type) => GetCanvas(type)?.Object;
    public static SceneObject? GetCanvasTransform(BaseUI screen) => GetCanvasTransform(screen.CanvasType);
    public static UICanvas? GetCanvas(BaseUI screen) => GetCanvas(screen.CanvasType);

    public static void PutUIToCanvas(BaseUI screen) => PutUIToCanvas(screen.CanvasType, screen.Object);

    public static void PutUIToCanvas(UICanvasType type, SceneObject thing)
    {
        if (GetCanvasTransform(type) is not { } canvas) return;
        thing.SetParent(canvas, keepWorld: false);
        thing.Transform.LocalScale = Vector3.One;
    }

    /// <summary>Every scene brings its own camera.</summary>
    public static void UpdateCamera()
    {
        foreach (var canvas in Instance?._canvases ?? []) canvas.OnSceneLoad();
    }

    /// <summary>
    /// Puts the dimmer right below the topmost open screen that wants it. Screens call it when their closing changes what
    /// lies beneath.
    /// </summary>
    public static void RenewDimmed()
    {
        if (Instance is not { _dimBg: { } dimmer } manager) return;
        var target = manager.FindDimmed();
        if (target != manager.Dimmed) manager.HideDimmed();
        if (!target.Exists() || GetCanvasTransform(target) is not { } canvas) return;
        manager.Dimmed = target;
        dimmer.SetParent(canvas, keepWorld: false);
        dimmer.Transform.LocalPosition = Vector3.Zero;
        dimmer.SiblingIndex = 0;
        dimmer.SiblingIndex = target.SiblingIndex - 1;
        dimmer.IsActive = true;
    }

    /// <summary>
    /// Lets players see how something goes that is switched off now. Between two scenes they see a cover instead.
    /// </summary>
    internal static void LeaveAfterimage(SceneObject thing, SceneObject? place = null)
    {
        if (Instance is { _isChangingScene: false } manager) Afterimage.Leave(thing, manager._popupClips, "Disappear", place);
    }

    /// <summary>Switches something off, and players see how it goes.</summary>
    internal static void FadeAway(SceneObject thing)
    {
        LeaveAfterimage(thing);
        thing.IsActive = false;
    }

    private static UICanvas? GetCanvas(UICanvasType type) => Instance?._canvases.Find(canvas => canvas.CanvasType == type);

    private BaseUI? FindDimmed()
    {
        BaseUI? topmost = null;
        foreach (var canvas in _canvases.OrderBy(canvas => DrawingLayers.IndexOf(canvas.LayerName)))
            foreach (var child in canvas.Object.Children)
                if (child.Get<BaseUI>() is { IsActive: true, DimmedType: DimmedType.WITH_DIMMED } screen) topmost = screen;
        return topmost;
    }

    private void HideDimmed()
    {
        if (!_dimBg.Exists()) return;
        LeaveAfterimage(_dimBg, Dimmed?.Object);
        _dimBg.IsActive = false;
        Dimmed = null;
    }
}
