using System.Collections;

namespace Zorpa;

/// <summary>Out of the editor.</summary>
public sealed class DecoEditTemplateClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomeDecoEdit>()?.OnClickClose();
        yield return null;
    }
}
