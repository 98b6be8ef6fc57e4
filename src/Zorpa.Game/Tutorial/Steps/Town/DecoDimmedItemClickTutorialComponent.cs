using System.Collections;

namespace Zorpa;

/// <summary>The player chooses the first decoration, which stands in its place at once.</summary>
public sealed class DecoDimmedItemClickTutorialComponent : TemplateClickTutorialComponent
{
    private TutorialView? _view;

    /// <summary>The place that has opened last.</summary>
    public static SpotActor? SpotActor { get => OpenedSpot.Current.Spot; set => OpenedSpot.Current.Spot = value; }

    public override void Init(TutorialView? view)
    {
        _view = view;
        base.Init(view);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        _view?.PutDownTutorialTemplateLayer();
        UIManager.GetUI<HomeDecoEdit>()?.GetFirstItemOnTutorial()?.Object.Find<Button>()?.Click();
        SpotActor?.PutUpToTutorialLayer();
        yield return null;
    }
}
