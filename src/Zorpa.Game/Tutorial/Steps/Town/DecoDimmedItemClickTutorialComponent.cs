using System.Collections;

namespace Zorpa;

/// <summary>The player chooses a decoration, which stands in its place at once.</summary>
public sealed class DecoDimmedItemClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => UIManager.GetUI<HomeDecoEdit>()?.GetFirstItemOnTutorial()?.Object;

    public override IEnumerator DoAction(Pos3? touched)
    {
        Press();
        yield return WaitFor(() => UIManager.GetUI<HomeDecoEdit>()?.GetDecoButtons().IsActiveInTree is not false);
    }
}
