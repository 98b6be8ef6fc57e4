using System.Numerics;

namespace Zorpa;

/// <summary>What the town remembers of a finger, in points of the world.</summary>
public record struct TouchInfo
{
    private const float CLICK_DELTA_TIME = 0.2f;

    /// <summary>How much the newest step counts for the pace. A finger that rests for a moment before it goes up throws nothing.</summary>
    private const float Newest = 0.35f;

    private double? _onTouchDownTime;

    /// <summary>Where it was in the last step; null when that is not known.</summary>
    private Vector3? _position;

    /// <summary>Where it came down.</summary>
    public Vector3 TouchPosition { get; private set; }

    /// <summary>How far it goes in a step.</summary>
    public Vector3 Pace { get; private set; }

    /// <summary>It rests on what it touched, and nothing has ended that.</summary>
    public bool IsPressing { get; private set; }

    /// <summary>It has left what it touched. Known until the next touch.</summary>
    public bool IsTouchExit { get; private set; }

    /// <summary>Only time decides, not how far the finger went.</summary>
    public readonly bool IsClick => PressTime < 0;

    /// <summary>Seconds since it was too long for a click.</summary>
    public readonly float PressTime => (float)(Host.Current.Clock.GameTime - _onTouchDownTime ?? double.PositiveInfinity) - CLICK_DELTA_TIME;

    public static TouchInfo Down(Vector3 position) => new()
    {
        _onTouchDownTime = Host.Current.Clock.GameTime,
        _position = position,
        TouchPosition = position,
        IsPressing = true,
    };

    /// <summary>How far the finger has come since the last step; null when that is not known.</summary>
    public readonly Vector3? DeltaTo(Vector3 position) => position - _position;

    /// <param name="delta">What <see cref="DeltaTo"/> said before the town moved along.</param>
    public void Follow(Vector3 position, Vector3? delta) =>
        (_position, Pace) = (position, delta is { } way ? Vector3.Lerp(Pace, way, Newest) : default);

    public void EndPress() => IsPressing = false;

    public void Exit()
    {
        Reset();
        IsTouchExit = true;
    }

    public void Reset() => this = new TouchInfo { IsTouchExit = IsTouchExit };
}
