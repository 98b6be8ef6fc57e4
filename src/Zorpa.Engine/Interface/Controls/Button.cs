using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Something to tap. A click is a press and a release on it; who slides off has changed their mind.</summary>
public sealed class Button : Component, IPressed, IReleased, ILeft
{
    /// <summary>How far a finger may slip off, in reference pixels: it is round, and the button gives way below it.</summary>
    private const float Slip = 20;

    private readonly ButtonLook _look;
    private Touch? _touch;

    public Button() => _look = new ButtonLook(this);

    public event Action? Clicked;

    /// <summary>What changes its sprite; the image on the same object unless another is given.</summary>
    [Authored] public Image? Image { get; set; }

    [Authored] public Sprite? PressedSprite { get; set; }
    [Authored] public Sprite? DisabledSprite { get; set; }

    /// <summary>Everything that stands on the button: it sinks with the pressed picture and greys with the disabled one.</summary>
    [Authored] public SceneObject? Label { get; set; }

    /// <summary>How far that sinks: the lower lip of the picture, which is gone when it is pressed.</summary>
    [Authored] public float Sink { get; set; } = 8;

    /// <summary>Name of the sound event of a click. Null is the one of <see cref="Buttons.Sound"/>, empty is silence.</summary>
    [Authored] public string? Sound { get; set; }

    /// <summary>False: it looks disabled and ignores fingers, but still covers what lies behind.</summary>
    [Authored]
    public bool IsInteractive
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            LetGo(isClick: false);
        }
    } = true;

    public bool IsPressed => _touch is not null;

    /// <summary>Does what a tap does.</summary>
    public void Click()
    {
        if (IsInteractive && IsRunning) Host.Buttons.Click(this, Clicked);
    }

    public void OnPressed(Touch touch)
    {
        if (!IsInteractive || IsPressed) return;
        _touch = touch;
        _look.Press();
    }

    public void OnReleased(Touch touch)
    {
        if (touch != _touch) return;
        // The screen may have been locked since the press.
        var isClick = Holds(touch) && Listeners.Nearest<IPressed>(Object) == Object;
        LetGo(isClick);
        if (isClick) Click();
    }

    public void OnLeft(Touch touch)
    {
        if (touch == _touch && (touch.Target != Object || !Holds(touch))) LetGo(isClick: false);
    }

    protected override void OnCreated() => TouchArea.Cover(Object);
    protected override void OnEnabled() => _look.Refresh();

    protected override void OnLateUpdate()
    {
        if (_touch is not null && !Holds(_touch)) LetGo(isClick: false);
        _look.Step();
    }

    protected override void OnDisabled()
    {
        _touch = null;
        _look.Rest();
    }

    /// <summary>Over the button or just beside it; who is inside its rectangle and not over it touches something in front.</summary>
    private bool Holds(Touch touch)
    {
        if (touch.IsInside) return true;
        if (Object.Area is not { } area || !Transform.TryFlatten(touch.World, out var point)) return false;
        return !area.Rect.Contains(point) && Vector2.Distance(point, Vector2.Clamp(point, area.Rect.Min, area.Rect.Max)) <= Slip;
    }

    private void LetGo(bool isClick)
    {
        _touch = null;
        if (IsRunning) _look.Release(isClick);
    }
}
