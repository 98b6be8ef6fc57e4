using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Lets a picture lag behind what it grows on, like an antenna or a cape: its middle hangs on a spring and swings
/// about its joint. It turns the object itself, so clips can turn the same part on top.
/// </summary>
public sealed class Sway : Component
{
    /// <summary>The share of its swing that it loses on the way; 1 would not swing at all.</summary>
    private const float Damping = 0.22f;

    /// <summary>Degrees that it gets near to but never passes, however wild the motion.</summary>
    private const float Furthest = 40;

    /// <summary>What is further off than so many times its length was put elsewhere, and not moved there.</summary>
    private const float Jump = 8;

    private Vector3 _middle;
    private Vector3 _place;
    private Vector3 _speed;
    private bool _hasPlace;

    /// <summary>How many times a second it swings when it is let go: 2 is soft, 6 stiff.</summary>
    [Authored] public float Frequency { get; set; } = 3;

    protected override void OnCreated()
    {
        if (Object.Get<Image>()?.Sprite is { } sprite)
            _middle = new Vector3(sprite.Visible.Center - sprite.Pivot * sprite.Size, 0) / View.PixelsPerUnit;
    }

    protected override void OnEnabled() => _hasPlace = false;

    protected override void OnLateUpdate()
    {
        Transform.LocalRotation = Quaternion.Identity;
        Follow(Transform.ToWorld(_middle), Host.Clock.Delta);

        // Only what it is off to the side turns it.
        var (rest, now) = (_middle, Transform.ToLocal(_place));
        var angle = float.RadiansToDegrees(MathF.Atan((rest.X * now.Y - rest.Y * now.X) / MathF.Max(rest.LengthSquared(), 1e-6f)));
        Transform.LocalAngle = angle / (1 + MathF.Abs(angle) / Furthest);
    }

    /// <param name="rest">Where its middle would be if it were stiff.</param>
    private void Follow(Vector3 rest, float seconds)
    {
        var length = Vector3.Distance(rest, Transform.ToWorld(Vector3.Zero));
        if (!_hasPlace || Vector3.Distance(_place, rest) > Jump * length)
        {
            (_place, _speed, _hasPlace) = (rest, Vector3.Zero, true);
            return;
        }
        var pull = MathF.Tau * Frequency;
        _speed += ((rest - _place) * pull - 2 * Damping * _speed) * pull * seconds;
        _place += _speed * seconds;
    }
}
