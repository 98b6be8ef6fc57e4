using System.Collections;

namespace Zorpa;

/// <summary>Begins the stage.</summary>
public sealed class EntryStartBtnClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomeEntryPopup>()?.OnClickOk();
        yield return null;
    }
}
