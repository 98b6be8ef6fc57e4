using System.Collections;

namespace Zorpa;

/// <summary>Opens the popup before the next stage by itself.</summary>
public sealed class OpenEntryPopupTutorialComponent : TutorialComponent
{
    public override bool IsDone => true;

    public override IEnumerator DoAction(Pos3? touched)
    {
        WayToStage.Open();
        yield return ScreenClickTutorialComponent.WaitFor(UIManager.IsActivated<HomeEntryPopup>);
    }
}
