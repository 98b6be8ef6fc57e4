/*
 * Adds one authored cell to the shared PopManager.ReservedPos when the step acts, then waits one
 * frame.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Tells where the next rainbow comes.</summary>
public sealed class RainbowPositionSetterTutorialComponent : TutorialComponent
{
    [Authored] public Pos3 RainbowPos { get; set; }

    public override IEnumerator DoAction(Pos3? touched)
    {
        PopManager.ReservedPos.Add(RainbowPos);
        yield return null;
    }
}
