using System.Collections;

namespace Zorpa;

/// <summary>The same, with less of a pause.</summary>
public sealed class WaitingForCostumePopupComponent : WaitingTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched) => AfterPhoto(pause: 0.5f);
}
