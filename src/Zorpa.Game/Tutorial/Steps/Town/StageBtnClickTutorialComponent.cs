/*
 * Leads the player from the stage button into HomeEntryPopup.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The way into the next stage.</summary>
public sealed class StageBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeBtnStage>("Stage");

    public override IEnumerator DoAction(Pos3? touched)
    {
        HomeBtnStage.IsTutorialEntrance = true;
        UIManager.GetUI<HomeBtnStage>()?.OpenEntryPopup();
        // Ends when the popup is active, or once Patience has run out if it doesn't come.
        yield return WaitFor(UIManager.IsActivated<HomeEntryPopup>);
    }
}
