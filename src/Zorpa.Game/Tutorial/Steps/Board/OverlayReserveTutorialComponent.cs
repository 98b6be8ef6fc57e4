/*
 * Adds one authored cell to the shared JellyBubble.ReservedPos when the step acts.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Tells where the next jelly spreads.</summary>
public sealed class OverlayReserveTutorialComponent : TutorialComponent
{
    [Authored] public Pos3 ReservePos { get; set; }

    public override IEnumerator DoAction(Pos3? touched)
    {
        // A cell that is already reserved is not added twice.
        if (!JellyBubble.ReservedPos.Contains(ReservePos)) JellyBubble.ReservedPos.Add(ReservePos);
        yield return null;
    }
}
