using System.Collections;

namespace Zorpa;

/// <summary>The button below the result that leads home.</summary>
public sealed class InGameClearNextClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<StageClearPopup>()?.OnClickNextTutorial();
        yield return null;
    }
}
