using System.Collections;

namespace Zorpa;

/// <summary>Cheers. While a film still plays, it leaves afterwards: everybody comes back when that is over.</summary>
public sealed class CongratulateFsmComponent : BaseFsmComponent
{
    private const string CONGRATULATE_ANIM_NAME = "Good";

    public override string State => FsmState.CONGRATULATE;

    public override IEnumerator DoFsm()
    {
        Character.HideBalloons();
        Character.PlayAnimation(CONGRATULATE_ANIM_NAME);
        yield return Util.WaitForSeconds(InteractionTime);
        Character.HideBalloons();
        if (Home.Town?.PlayingCinematicActor is not { }) yield break;
        Character.Hide();
        yield return Forever;
    }
}
