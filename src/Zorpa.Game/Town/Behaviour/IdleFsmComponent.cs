using System.Collections;

namespace Zorpa;

/// <summary>Stands and looks. Who rests for long sits down, and for very long falls asleep.</summary>
public sealed class IdleFsmComponent : BasePatternFsmComponent
{
    private const float MinIdleTime = 1, MaxIdleTime = 10;

    /// <summary>Seconds until it looks around, and until it does so again.</summary>
    private const float FirstLook = 0.4f, LookTime = 3;

    /// <summary>Seconds that are left of a rest for which it sits down, and of one in which it falls asleep.</summary>
    private const float SittingTime = 3, SleepingTime = 5;

    public override string State => FsmState.IDLE;
    public override bool FixedPosition => false;
    protected override int Frequency => 100;

    public override IEnumerator DoFsm()
    {
        if (!Character.IsCurrentAnimationName(IdleAnimation)) Character.PlayAnimation(IdleAnimation);
        var rest = float.Lerp(MinIdleTime, MaxIdleTime, Character.Host.Random.NextSingle()) - FirstLook;
        yield return Util.WaitForSeconds(FirstLook);
        Character.LookAround();
        yield return Util.WaitForSeconds(MathF.Min(rest, LookTime));
        rest -= LookTime;
        if (rest <= 0) yield break;
        if (rest > SittingTime) Character.PlayAnimation(rest > SleepingTime ? "Sleep" : "Sit");
        else Character.LookAround();
        yield return Util.WaitForSeconds(rest);
    }
}
