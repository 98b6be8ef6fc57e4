/*
 * Stops the visitor for InteractionTime seconds to show a photo hint or speak the line of its
 * current move action, then ends.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Stops on its way, because something comes to its mind.</summary>
public sealed class MoveInteractionFsmComponent : BaseFsmComponent
{
    public override string State => FsmState.MOVE_INTERACTION;

    public override IEnumerator DoFsm()
    {
        StandStill();
        // A photo hint goes first: if one is due but none is found, nothing is said and the move
        // action isn't tried instead.
        if (Character.GetCurrentIsPhotoHint())
        {
            if (Character.GetCurrentMovePhotoHint() is { } hint)
            {
                Character.PlayAnimation(hint.MotionName);
                Character.ShowHintSpeech(Localizator.ToLocalString(hint.SpeechKey), InteractionTime);
            }
        }
        else if (Character.GetCurrentMoveAction() is { } action) Speak(action.MotionName, action.SpeechKey);
        yield return Util.WaitForSeconds(InteractionTime);
    }
}
