/*
 * Hides the home characters as soon as the step is set up; its action then ends at once.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The visitors step aside.</summary>
public sealed class CharHideTutorialComponent : TutorialComponent
{
    public override void Init(TutorialView? view) => Home.Characters?.HideAllHomeCharacters();

    public override IEnumerator DoAction(Pos3? touched)
    {
        yield break;
    }
}
