using System.Collections;

namespace Zorpa;

/// <summary>Opens the popup before the next stage by itself.</summary>
public sealed class OpenEntryPopupTutorialComponent : TutorialComponent
{
    public override void Init(TutorialView? view)
    {
        if (view.Exists()) Util.DelayedAction(view.OnProcessTutorialExternal, 0.1f);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        WayToStage.Open();
        yield return null;
    }
}
