using System.Numerics;

namespace Zorpa.Engine;

/// <summary>One finger from its press to its release.</summary>
public sealed class Touch
{
    internal Touch(int finger, Vector2 screen) => (Finger, PressedAt, Screen) = (finger, screen, screen);

    public int Finger { get; }

    /// <summary>Where the press began, in screen points.</summary>
    public Vector2 PressedAt { get; }

    public Vector2 Screen { get; internal set; }

    /// <summary>How far it moved since the last step.</summary>
    public Vector2 Moved { get; internal set; }

    /// <summary>The point below the finger, in the plane z = 0.</summary>
    public Vector3 World => Camera.Main is { } camera ? camera.ScreenToWorld(Screen) : default;

    /// <summary>What got the press.</summary>
    public SceneObject? Target { get; internal set; }

    /// <summary>Whether the finger is over its target now.</summary>
    public bool IsInside { get; internal set; }

    /// <summary>
    /// From now on all notices go to another object, and the old target is told that the finger left:
    /// so a list takes over a press that turned into scrolling.
    /// </summary>
    public void TakeOver(SceneObject newTarget) => Target = newTarget;
}
