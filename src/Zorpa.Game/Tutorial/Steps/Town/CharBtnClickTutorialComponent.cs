using System.Collections;

namespace Zorpa;

/// <summary>To the visitors.</summary>
public sealed class CharBtnClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.ShowUI<HomeCharacterList>();
        yield return null;
    }
}
