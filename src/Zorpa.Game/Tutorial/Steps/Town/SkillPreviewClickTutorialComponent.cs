using System.Collections;

namespace Zorpa;

/// <summary>Shows what a visitor can do.</summary>
public sealed class SkillPreviewClickTutorialComponent : ScreenClickTutorialComponent
{
    private TutorialView? _view;

    protected override SceneObject? Target => On<HomeCharacterList>("Preview");

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
    }

    /// <summary>The preview has the whole screen.</summary>
    public override IEnumerator DoAction(Pos3? touched)
    {
        Press();
        _view?.StepAside();
        while (SkillPreviewGame.IsBusy) yield return null;
    }
}
