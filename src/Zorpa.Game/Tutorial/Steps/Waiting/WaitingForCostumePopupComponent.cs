using System.Collections;

namespace Zorpa;

/// <summary>Waits for a photo on its way into the album, with less of a pause.</summary>
public sealed class WaitingForCostumePopupComponent : WaitingTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched) => AfterPhoto(pause: 0.5f);
}
