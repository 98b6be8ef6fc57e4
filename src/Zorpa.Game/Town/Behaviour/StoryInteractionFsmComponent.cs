/*
 * Stops the visitor and keeps it there, since only a request from elsewhere ends the wait.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Waits for what the player chooses.</summary>
public sealed class StoryInteractionFsmComponent : BaseFsmComponent
{
    public override string State => FsmState.STORY_INTERACTION;

    public override IEnumerator DoFsm()
    {
        StandStill();
        yield return Forever;
    }
}
