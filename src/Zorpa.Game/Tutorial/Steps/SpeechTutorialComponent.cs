/*
 * Turns off the shooter's touch when the words start and plays the button sound on the player's
 * touch.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Words, until the player touches anything.</summary>
public sealed class SpeechTutorialComponent : TutorialComponent
{
    public SpeechTutorialComponent() => (ProcessType, IsDimmedUse) = (TutorialProcessType.DimmedTouch, true);

    public override void Init(TutorialView? view)
    {
        // Game.Shooter is reached only when a game instance exists.
        if (Game.HasInstance()) Game.Shooter.TurnOffTouch();
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        SoundManager.PlayButtonGlobalDefault();
        yield return null;
    }
}
