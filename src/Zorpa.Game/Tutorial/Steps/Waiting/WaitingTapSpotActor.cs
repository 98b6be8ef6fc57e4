using System.Collections;

namespace Zorpa;

/// <summary>Until a place that has opened can be held.</summary>
public sealed class WaitingTapSpotActor : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        // After a stage the town's own film leads there.
        if (Home.Town is { IsBusy: false } && HomeTownManager.FirstFreeSpot is { } spot) Util.Run(spot.AskAgain());
        while (!TownGates.Current.Awaited.Exists() && Home.Town is { IsBusy: true }) yield return null;
    }
}
