using System.Collections;

namespace Zorpa;

/// <summary>Stands and looks.</summary>
public sealed class IdleFsmComponent : BasePatternFsmComponent
{
    private const float MinIdleTime = 1, MaxIdleTime = 10;

    public override string State => FsmState.IDLE;
    public override bool FixedPosition => false;
    protected override int Frequency => 100;

    public override IEnumerator DoFsm()
    {
        if (!Character.IsCurrentAnimationName(IdleAnimation)) Character.PlayAnimation(IdleAnimation);
        yield return Util.WaitForSeconds(float.Lerp(MinIdleTime, MaxIdleTime, Character.Host.Random.NextSingle()));
    }
}
