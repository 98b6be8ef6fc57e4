using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// A window onto something larger, which fingers and the wheel move. The window is the rectangle right above the
/// content. Content that fits into it rests where its pivot says.
/// </summary>
public sealed partial class ScrollView : Component
{
    private readonly ScrollMotion[] _motions = [new(), new()];

    /// <summary>Where the content was when that was told last. What springs back until it fits has no position, but a place.</summary>
    private (Vector2 Position, Vector3 Place) _told;

    /// <summary>Told once in every step in which the position has changed, whoever changed it.</summary>
    public event Action? Scrolled;

    [Authored] public Area Content { get; set; } = null!;
    [Authored] public bool Horizontal { get; set; }
    [Authored] public bool Vertical { get; set; } = true;

    /// <summary>Whether the content can be pulled beyond its ends, from where it springs back.</summary>
    [Authored] public bool IsElastic { get; set; } = true;

    /// <summary>
    /// Whether it goes on when the finger has left it: it rolls out, and returns from beyond its ends. Without that it rests
    /// where it was left, until somebody moves it.
    /// </summary>
    [Authored] public bool RollsOn { get; set; } = true;

    [Authored] public ScrollBar? HorizontalBar { get; set; }
    [Authored] public ScrollBar? VerticalBar { get; set; }

    /// <summary>Reference pixels a second.</summary>
    public Vector2 Speed
    {
        get => new(_motions[0].Speed, _motions[1].Speed);
        set => (_motions[0].Speed, _motions[1].Speed) = (value.X, value.Y);
    }

    /// <summary>
    /// Which part of the content is seen: (0, 0) is its lower left end, (1, 1) its upper right one.
    /// Setting it stops the content there; layouts inside are brought up to date first.
    /// </summary>
    public Vector2 Position
    {
        get => new(ShareOf(0), ShareOf(1));
        set
        {
            Content.Rebuild();
            for (var axis = 0; axis < 2; axis++)
            {
                var range = RangeOf(axis);
                MoveTo(axis, range.Last - range.Length * value[axis]);
            }
            Stop();
        }
    }

    private Bounds Window => Content.Object.Parent?.Area?.Rect ?? default;

    /// <summary>
    /// Moves the content without ending what moves it, a finger or a push: something before the part that is seen has changed its
    /// length.
    /// </summary>
    public void Shift(Vector2 way)
    {
        Content.Transform.LocalPosition += new Vector3(way, 0);
        for (var axis = 0; axis < 2; axis++) _motions[axis].Shift(way[axis]);
    }

    /// <summary>Lets the content glide to a <see cref="Position"/>, unless a finger has another idea.</summary>
    public void GlideTo(Vector2 position)
    {
        Content.Rebuild();
        Stop();
        for (var axis = 0; axis < 2; axis++)
        {
            var range = RangeOf(axis);
            _motions[axis].Glide(range.Last - range.Length * position[axis] - PlaceOn(axis));
        }
    }

    public void Stop()
    {
        foreach (var motion in _motions) motion.Stop();
        EndDrag();
    }

    protected override void OnCreated() => TouchArea.Cover(Object);

    protected override void OnEnabled()
    {
        if (Content.Exists()) _told = (Position, Content.Transform.LocalPosition);
    }

    protected override void OnDisabled()
    {
        _touch = null;
        Stop();
    }

    protected override void OnLateUpdate()
    {
        if (!Content.Exists()) return;
        if (_heldIn < Host.Clock.Step) LetGo();
        if (_touch is null && RollsOn) Roll();
        HorizontalBar?.Show(0, Position.X, RangeOf(0).Seen);
        VerticalBar?.Show(1, Position.Y, RangeOf(1).Seen);

        var now = (Position, Content.Transform.LocalPosition);
        if (now == _told) return;
        _told = now;
        Host.Log.Tell(this, Scrolled);
    }

    private void Roll()
    {
        if (Horizontal) MoveTo(0, _motions[0].Step(PlaceOn(0), RangeOf(0), IsElastic));
        if (Vertical) MoveTo(1, _motions[1].Step(PlaceOn(1), RangeOf(1), IsElastic));
    }

    private bool CanScroll(int axis) => (axis == 0 ? Horizontal : Vertical) && RangeOf(axis).Length > 0;

    private float ShareOf(int axis)
    {
        var range = RangeOf(axis);
        return range.Length > 0 ? (range.Last - PlaceOn(axis)) / range.Length : Content.Pivot[axis];
    }

    private ScrollRange RangeOf(int axis)
    {
        var (window, length) = (Window, Content.Size[axis] * Content.Transform.LocalScale[axis]);
        var (spare, below) = (window.Size[axis] - length, length * Content.Pivot[axis]);
        if (spare < 0) return new ScrollRange(window.Min[axis] + spare + below, window.Min[axis] + below, window.Size[axis]);
        var rest = window.Min[axis] + window.Size[axis] * Content.Pivot[axis];
        return new ScrollRange(rest, rest, window.Size[axis]);
    }

    /// <summary>Where the pivot of the content is: it stays there when the content grows.</summary>
    private float PlaceOn(int axis) => Content.Transform.LocalPosition[axis];

    private void MoveTo(int axis, float place)
    {
        if (MathF.Abs(place - PlaceOn(axis)) < 0.01f) return;
        var position = Content.Transform.LocalPosition;
        position[axis] = place;
        Content.Transform.LocalPosition = position;
    }
}
