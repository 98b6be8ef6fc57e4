using System.Collections;

namespace Zorpa;

/// <summary>The way into the next stage.</summary>
public sealed class StageBtnClickTutorialComponent : TemplateClickTutorialComponent
{
    /// <summary>The player has heard then why no stage opens, and finds the button where it was.</summary>
    private const float Patience = 10;

    private TutorialView? _view;

    private static Clock Clock => Host.Current.Clock;

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
        Home.EnableGlobalAction = false;
        Home.Characters?.HideAllHomeCharacters();
        UIManager.GetUI<HomeBtnStage>()?.Object.IsActive = false;
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        _view?.HideTemplate();
        Home.EnableGlobalAction = true;
        Home.Characters?.ShowAllHomeCharacters();
        if (UIManager.GetUI<HomeBtnStage>() is not { } button) yield break;
        button.Object.IsActive = true;
        HomeBtnStage.IsTutorialEntrance = true;
        button.OpenEntryPopup();
        var patience = Patience;
        while (!UIManager.IsActivated<HomeEntryPopup>() && (patience -= Clock.Delta) > 0) yield return null;
    }
}
