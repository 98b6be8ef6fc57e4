using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// A developers' tool. It draws itself anew in every step, and each control tells right there what
/// was done to it: <c>if (Button(place, "Send")) Send();</c>. Places are reference pixels from the upper left corner of
/// whatever they are in, y down.
/// </summary>
public abstract partial class Overlay : Component
{
    /// <summary>The controls of the last drawing, in its order. Those that come again stay what they are, with their caret and their motion.</summary>
    private readonly List<OverlayPart> _parts = [];

    private Area _screen = null!;
    private Area _around = null!;
    private int _drawn;

    /// <summary>In front of everything, unless it opens something that has to be seen.</summary>
    [Authored] public string DrawingLayer { get; set; } = DrawingLayers.Names[^1];

    /// <summary>The whole screen.</summary>
    protected Vector2 Size => _screen.Size;

    /// <summary>Says what is to be seen now.</summary>
    protected abstract void Draw();

    protected override void OnCreated()
    {
        var canvas = new SceneObject("Overlay", Object).Add<Canvas>();
        canvas.DrawingLayer = DrawingLayer;
        _screen = canvas.Object.Need<Area>();
    }

    protected override void OnEnabled() => _screen.Object.IsActive = true;

    protected override void OnDisabled() => _screen.Object.IsActive = false;

    protected override void OnUpdate()
    {
        (_around, _drawn) = (_screen, 0);
        try
        {
            Draw();
        }
        finally
        {
            Forget(_drawn);
        }
    }

    /// <summary>Whether a finger left the screen there in this step, whatever else it did.</summary>
    protected bool IsReleasedIn(PixelRect place)
    {
        foreach (var touch in Host.Touches.Released)
        {
            if (!_around.Transform.TryFlatten(touch.World, out var point)) continue;
            var (x, y) = (point.X - _around.Rect.Min.X, _around.Rect.Max.Y - point.Y);
            if (x >= place.X && y >= place.Y && x < place.X + place.Width && y < place.Y + place.Height) return true;
        }
        return false;
    }

    /// <summary>The same control as in the last drawing, or a new one.</summary>
    /// <param name="form">What else it is made of, and can't change.</param>
    private OverlayPart Next<T>(PixelRect place, Func<OverlayPart, T> make, object? form = null) where T : Component
    {
        if (_drawn < _parts.Count && _parts[_drawn].Is<T>(_around, place, form)) return _parts[_drawn++];
        Forget(_drawn++);
        var part = new OverlayPart(_around, place, form);
        part.Control = make(part);
        part.Area.Object.IsActive = true;
        _parts.Add(part);
        return part;
    }

    private void Inside(Area around, Action draw)
    {
        var before = _around;
        _around = around;
        draw();
        _around = before;
    }

    private void Forget(int first)
    {
        for (var i = _parts.Count - 1; i >= first; i--) _parts[i].Area.Object.DestroyNow();
        _parts.RemoveRange(first, _parts.Count - first);
    }
}
