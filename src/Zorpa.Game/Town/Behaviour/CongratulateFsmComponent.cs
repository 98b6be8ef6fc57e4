/*
 * Plays the cheer on a raised layer and then either ends, so that MainFsm chooses what comes next,
 * or hides the visitor and waits until another state is asked for.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Cheers. While a film still plays, it leaves afterwards: everybody comes back when that is over.</summary>
public sealed class CongratulateFsmComponent : BaseFsmComponent
{
    private const string CONGRATULATE_ANIM_NAME = "Good";
    private const int Cheers = 2;

    public override string State => FsmState.CONGRATULATE;

    public override IEnumerator DoFsm()
    {
        Character.HideBalloons();
        Character.PutUpToHighLayer();
        try
        {
            for (var cheers = 0; cheers < Cheers; cheers++)
            {
                Character.PlayAnimation(CONGRATULATE_ANIM_NAME);
                // Two cheers share the time of one speech, so the whole takes InteractionTime
                // however many there are.
                yield return Util.WaitForSeconds(InteractionTime / Cheers);
            }
        }
        finally
        {
            // Stands in a finally so that an error in the middle of a cheer gives the layer back,
            // too.
            Character.RevertLayer();
        }
        Character.HideBalloons();
        if (Home.Town?.PlayingCinematicActor is not { }) yield break;
        Character.Hide();
        yield return Forever;
    }
}
