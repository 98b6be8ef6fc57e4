using System.Collections;

namespace Zorpa;

/// <summary>Closes the map of the stages.</summary>
public sealed class StageProgressCloseTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomeStageProgress>()?.OnClickClose();
        yield return null;
    }
}
