/*
 * Stops the visitor, speaks the line of its current touch action or falls silent without one, and
 * brings the mission emotion back after InteractionTime seconds.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Answers a finger.</summary>
public sealed class TouchInteractionFsmComponent : BaseFsmComponent
{
    public override string State => FsmState.TOUCH_INTERACTION;

    public override IEnumerator DoFsm()
    {
        StandStill();
        if (Character.GetCurrentTouchAction() is { } action) Speak(action.MotionName, action.SpeechKey);
        else BeSilent();
        yield return Util.WaitForSeconds(InteractionTime);
        Character.ShowMissionEmotion();
    }
}
