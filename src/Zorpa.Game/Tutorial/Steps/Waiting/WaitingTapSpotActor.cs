using System.Collections;

namespace Zorpa;

/// <summary>Until the place that has opened can be held.</summary>
public sealed class WaitingTapSpotActor : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        if (AreaLongTouchRunComponent.OpenSpotActor is not { } sign || !sign.Exists()) yield break;
        // After a stage the town's own film leads there.
        if (StageManager.GetPreviousStageNum() == 0) Util.Run(sign.PlayTutorialCinematic());
        while (sign.Exists() && OpenSpotActor.AnimState != OpenSpotActor.CinematicState.WAIT_FOR_TAP) yield return null;
    }
}
