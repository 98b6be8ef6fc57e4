using System.Collections;

namespace Zorpa;

/// <summary>The player takes the chosen decoration.</summary>
public sealed class DecoItemClickSpotOkTutorialComponent : TemplateClickTutorialComponent
{
    /// <summary>So long it takes to stand.</summary>
    private const float BuildTime = 1.5f;

    private TutorialView? _view;

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
        Util.Run(FollowButtons());
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        _view?.HideTemplate();
        _view?.HideArrow();
        _view?.RestoreTutorialTemplateLayer();
        DecoDimmedItemClickTutorialComponent.SpotActor?.RevertLayer();
        UIManager.GetUI<HomeDecoEdit>()?.OnClickOKButton();
        yield return Util.WaitForSeconds(BuildTime);
    }

    /// <summary>The copy of the buttons lies where they appear.</summary>
    private IEnumerator FollowButtons()
    {
        if (Template?.Object.FindNamed("Buttons", withInactive: true) is not { } copy) yield break;
        while (copy.Exists() && UIManager.GetUI<HomeDecoEdit>()?.GetDecoButtons() is { IsActiveInTree: false }) yield return null;
        if (!copy.Exists() || UIManager.GetUI<HomeDecoEdit>()?.GetDecoButtons() is not { } buttons) yield break;
        copy.Transform.Position = buttons.Transform.Position;
        if (_view.Exists()) Util.Run(_view.AdjustArrowAndHand());
    }
}
