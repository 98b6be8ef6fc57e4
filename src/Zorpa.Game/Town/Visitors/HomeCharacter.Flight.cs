using System.Collections;
using System.Numerics;

namespace Zorpa;

// How it looks in the air: it hangs from the finger and swings, falls, bounces, and is dizzy for a moment.
public sealed partial class HomeCharacter
{
    private const string DizzyAnimation = "Dizzy", IdleAnimation = "Idle", DragAnimation = "Drag";

    /// <summary>How much of the way to where it should be it rises in a step.</summary>
    private const float Rise = 0.3f;

    /// <summary>In heights of the hand a second, and a second again.</summary>
    private const float Gravity = 30;

    private const float LeastFright = 0.9f;

    /// <summary>The share of its speed that it keeps when it hits the ground.</summary>
    private const float Bounce = 0.35f, LeastBounce = 1;

    /// <summary>Radians for each unit that the finger goes in a step.</summary>
    private const float Lean = 2.4f, MostLean = 0.5f;

    private const float SwingStiffness = 90, SwingDamping = 5;

    private float _height;
    private float _swing;
    private float _swingSpeed;
    private Routine? _landing;

    private Quaternion SwingRotation => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _swing);

    /// <summary>A finger that rests on it draws it up.</summary>
    /// <param name="height">0 is the ground, 1 the hand.</param>
    private void OnDragPress(float height)
    {
        _landing?.Stop();
        _height = float.Lerp(_height, height, Rise);
        _body.DragIngShadow(_height);
    }

    /// <param name="way">How far the finger has gone in this step: the feet come after it.</param>
    private void Swing(float way)
    {
        var lean = Math.Clamp(-way * Lean, -MostLean, MostLean);
        _swingSpeed += ((lean - _swing) * SwingStiffness - _swingSpeed * SwingDamping) * Host.Clock.Delta;
        _swing += _swingSpeed * Host.Clock.Delta;
        Transform.Rotation = CharacterBaseRotation * SwingRotation;
    }

    private void EndSwing()
    {
        (_swing, _swingSpeed) = (0, 0);
        LookForward();
    }

    /// <summary>It stands there already; only its picture takes the way down.</summary>
    /// <param name="from">Where it was let go.</param>
    private void Land(Vector3 from)
    {
        if (_height == 0) return;
        if (Object.IsActiveInTree) _landing = Run(Fall((from - Transform.Position) with { Z = 0 }));
        else Stand();
    }

    private IEnumerator Fall(Vector3 way)
    {
        var picture = Object.Find<Facing>()!.Transform;
        var (top, speed) = (_height, 0f);
        // Whoever has something better to do isn't afraid, and not dizzy either.
        if (top > LeastFright && IsCurrentAnimationName(IdleAnimation)) PlayAnimation(DragAnimation);
        try
        {
            _navAgent!.PutInTheAir(Transform.Position);
            while (true)
            {
                yield return null;
                speed -= Gravity * Host.Clock.Delta;
                _height += speed * Host.Clock.Delta;
                if (_height <= 0)
                {
                    if (IsCurrentAnimationName(DragAnimation)) PlayAnimation(DizzyAnimation);
                    if (-speed < LeastBounce) break;
                    (_height, speed, top) = (0, -speed * Bounce, 0);
                }
                _body.DragIngShadow(_height);
                picture.Position = Transform.Position + (top > 0 ? way * _height / top : default);
            }
        }
        finally
        {
            picture.LocalPosition = Vector3.Zero;
            _navAgent!.RenewPosition();
            Stand();
        }
        yield return Util.WaitForSeconds(GetCurrentAnimationRemainTime());
        if (IsCurrentAnimationName(DizzyAnimation)) PlayAnimation(IdleAnimation);
    }

    private void Stand()
    {
        _height = 0;
        _body.DragExitShadow();
    }
}
