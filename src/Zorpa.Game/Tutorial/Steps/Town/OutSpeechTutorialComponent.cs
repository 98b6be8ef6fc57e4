using System.Collections;

namespace Zorpa;

/// <summary>Words in the town.</summary>
public class OutSpeechTutorialComponent : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        SoundManager.PlayButtonGlobalDefault();
        yield return null;
    }
}
