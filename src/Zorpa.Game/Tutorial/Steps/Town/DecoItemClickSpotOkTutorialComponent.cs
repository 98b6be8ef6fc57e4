/*
 * Presses Ok in the decoration editor, then holds the step until HomeTownManager reports that the
 * building has ended.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The player takes the chosen decoration, and sees it built.</summary>
public sealed class DecoItemClickSpotOkTutorialComponent : ScreenClickTutorialComponent
{
    private TutorialView? _view;

    public override bool HasFailed => !HomeTownManager.IsDecorated;

    protected override SceneObject? Target => UIManager.GetUI<HomeDecoEdit>()?.GetDecoButtons().FindNamed("Ok");

    public override void Init(TutorialView? view)
    {
        // Kept because DoAction is given no view, yet has to make it step aside before the wait.
        _view = view;
        base.Init(view);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        Press();
        _view?.StepAside();
        while (HomeTownManager.IsDecoBuilding) yield return null;
    }
}
