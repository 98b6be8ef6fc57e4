using System.Collections;

namespace Zorpa;

/// <summary>Until the photo has arrived, and a moment more.</summary>
public sealed class WaitingForPopupComponent : WaitingTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched) => AfterPhoto(pause: 1);
}
