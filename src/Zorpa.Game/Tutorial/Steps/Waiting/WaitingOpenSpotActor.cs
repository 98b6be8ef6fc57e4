/*
 * A step whose action ends as soon as it runs, without yielding once.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Waits for nothing more.</summary>
public sealed class WaitingOpenSpotActor : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        yield break;
    }
}
