using System.Collections;

namespace Zorpa;

/// <summary>Cheers, and leaves.</summary>
public sealed class CongratulateFsmComponent : BaseFsmComponent
{
    private const string CONGRATULATE_ANIM_NAME = "Good";

    public override string State => FsmState.CONGRATULATE;

    public override IEnumerator DoFsm()
    {
        Character.HideBalloons();
        Character.PlayAnimation(CONGRATULATE_ANIM_NAME);
        yield return Util.WaitForSeconds(InteractionTime);
        Character.Hide();
        yield return Forever;
    }
}
