using System.Collections;

namespace Zorpa;

/// <summary>Stands and looks.</summary>
public sealed class IdleFsmComponent : BasePatternFsmComponent
{
    private const float MinIdleTime = 1, MaxIdleTime = 10;

    /// <summary>Seconds until it looks around, and between two looks.</summary>
    private const float FirstLook = 0.4f, LookTime = 3;

    public override string State => FsmState.IDLE;
    public override bool FixedPosition => false;
    protected override int Frequency => 100;

    public override IEnumerator DoFsm()
    {
        if (!Character.IsCurrentAnimationName(IdleAnimation)) Character.PlayAnimation(IdleAnimation);
        var rest = float.Lerp(MinIdleTime, MaxIdleTime, Character.Host.Random.NextSingle()) - FirstLook;
        yield return Util.WaitForSeconds(FirstLook);
        for (; rest > 0; rest -= LookTime)
        {
            Character.LookAround();
            yield return Util.WaitForSeconds(MathF.Min(rest, LookTime));
        }
    }
}
