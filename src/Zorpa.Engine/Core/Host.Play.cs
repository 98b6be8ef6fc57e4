using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Playing like a person: with a finger on the screen, hitting whatever lies in front there, and with keys.</summary>
public sealed partial class Host
{
    /// <summary>Not one that a window reports.</summary>
    private const int PlayingFinger = -1;

    /// <summary>
    /// Taps the middle of an object, in two steps. Gives back what got the tap: another object when something covers
    /// it, null when nothing is there.
    /// </summary>
    public SceneObject? Tap(SceneObject thing) => Tap(MiddleOf(thing));

    public SceneObject? Tap(Vector2 screen) => Drag(screen, screen, 0);

    /// <summary>Presses, moves evenly for so long, and releases. Gives back what got the press.</summary>
    public SceneObject? Drag(Vector2 from, Vector2 to, float seconds)
    {
        Touches.Press(PlayingFinger, from);
        Step();
        var pressed = Touches.HeldBy(PlayingFinger)?.Target;
        var steps = (int)MathF.Round(seconds * Clock.StepsPerSecond);
        for (var i = 1; i <= steps; i++)
        {
            Touches.Move(PlayingFinger, Vector2.Lerp(from, to, (float)i / steps));
            Step();
        }
        Touches.Release(PlayingFinger);
        Step();
        return pressed;
    }

    public void PressBack()
    {
        Touches.HoldBack(true);
        Step();
        Touches.HoldBack(false);
        Step();
    }

    /// <summary>Into the field that was tapped before.</summary>
    public void Type(string text)
    {
        Keyboard.Type(text);
        Step();
    }

    public void Press(params ReadOnlySpan<EditingKey> keys)
    {
        foreach (var key in keys) Keyboard.Press(key);
        Step();
    }

    private Vector2 MiddleOf(SceneObject thing)
    {
        var camera = MainCamera ?? throw new InvalidOperationException($"{thing} can't be tapped: no camera shows it.");
        var shape = thing.Get<TouchShape>();
        var middle = shape is null && thing.Area is { } area ? thing.Transform.ToWorld(new Vector3(area.Rect.Center, 0))
            : (shape ?? thing.Find<TouchShape>())?.Center ?? thing.Transform.Position;
        return camera.WorldToScreen(middle);
    }
}
