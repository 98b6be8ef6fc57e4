using System.Collections;

namespace Zorpa;

/// <summary>Words in the town, until the player touches anything.</summary>
public class OutSpeechTutorialComponent : TutorialComponent
{
    public OutSpeechTutorialComponent() => ProcessType = TutorialProcessType.DimmedTouch;

    public override IEnumerator DoAction(Pos3? touched)
    {
        SoundManager.PlayButtonGlobalDefault();
        yield return null;
    }
}
