using System.Collections;

namespace Zorpa;

/// <summary>To another visitor, before a stage.</summary>
public sealed class EntryChangeClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomeEntryPopup>()?.OnClickChangeCharacter();
        yield return null;
    }
}
