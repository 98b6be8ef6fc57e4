using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Root of an interface. It covers the screen in reference pixels and hangs on the main camera, so that everything
/// below has a true place in the world. Drawables without a layer of their own are drawn in its layer, in tree order;
/// a canvas below another one only decides on that.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>The screen that everything is designed for.</summary>
    public static readonly Vector2 Reference = new(640, 1136);

    private const float FixedScale = 0.009981256f;

    private bool _isFixed;

    [Authored] public string DrawingLayer { get; set => field = Drawable.Checked(value); } = "UI";
    [Authored] public int Order { get; set; }

    /// <summary>True: it lets go of the camera and is a piece of the world, at the place where it was.</summary>
    [Authored]
    public bool IsFixed
    {
        get => _isFixed;
        set
        {
            if (_isFixed == value) return;
            _isFixed = value;
            if (IsRunning) Settle();
        }
    }

    /// <summary>Brings it in line with the screen and the main camera of this moment.</summary>
    internal void Fit()
    {
        var screen = Host.Display.Size;
        if (_isFixed || Object.FindAbove<Canvas>() is not null) return;
        var area = Object.Area ?? Object.Add<Area>();
        area.Pivot = new Vector2(0.5f);
        area.Resize(InReferencePixels(screen));

        if (Host.MainCamera is not { } camera) return;
        var center = camera.Transform.Position with { Z = 0 };
        var scale = new Vector3(camera.VisibleSize.Y / area.Size.Y);
        Transform.PlaceInWorld(new Placement(center, camera.Transform.Rotation, scale));
    }

    protected override void OnCreated()
    {
        if (_isFixed) Settle();
    }

    protected override void OnEnabled()
    {
        Host.Layouts.Add(this);
        Fit();
    }

    protected override void OnDisabled() => Host.Layouts.Remove(this);

    /// <summary>Screens at least as slender as the reference show its full width, others its full height.</summary>
    private static Vector2 InReferencePixels(Vector2 screen) =>
        screen * (screen.Y * 1000 / screen.X >= 1775 ? Reference.X / screen.X : Reference.Y / screen.Y);

    private void Settle()
    {
        if (_isFixed) Transform.PlaceInWorld(Transform.World with { Scale = new Vector3(FixedScale) });
        else Fit();
    }
}
