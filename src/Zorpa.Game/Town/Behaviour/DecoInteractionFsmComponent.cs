/*
 * Stops the visitor, speaks the result of its mission or falls silent without one, reports the end
 * at once and then waits for another state.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Has reached the decoration that it wished for.</summary>
public sealed class DecoInteractionFsmComponent : BaseFsmComponent
{
    public override string State => FsmState.DECO_INTERACTION;

    public override IEnumerator DoFsm()
    {
        StandStill();
        if (Character.GetMissionDecoResult() is { } result) Speak(result.MotionName, result.SpeechKey);
        else BeSilent();
        Character.EndDecoInteraction();
        yield return Forever;
    }
}
