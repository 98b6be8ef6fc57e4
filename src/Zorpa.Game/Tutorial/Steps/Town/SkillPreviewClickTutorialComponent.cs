using System.Collections;

namespace Zorpa;

/// <summary>Shows what a visitor can do, and waits until that is over.</summary>
public sealed class SkillPreviewClickTutorialComponent : TemplateClickTutorialComponent
{
    private TutorialView? _view;

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomeCharacterList>()?.OnClickPreview();
        _view?.HideTemplate();
        _view?.HideSpeech();
        _view?.HideArrow();
        while (SkillPreviewGame.IsBusy) yield return null;
    }
}
