using System.Collections;

namespace Zorpa;

/// <summary>Waits until the visitor's skill is called.</summary>
public sealed class ActiveSkillUseTutorialComponent : TutorialComponent
{
    private TutorialView? _view;

    /// <summary>Only the skill itself can be touched.</summary>
    public override void Init(TutorialView? view)
    {
        _view = view;
        view?.DisableTouch();
        UIManager.EnableTouchCanvasGroup();
        if (view.Exists()) Util.Run(WaitForSkill());
    }

    public override bool IsConditionSatisfied(Pos3? touched) => Game.Cycle.IsSkillCycle();

    private IEnumerator WaitForSkill()
    {
        while (_view.Exists() && Game.HasInstance() && !Game.Cycle.IsSkillCycle()) yield return null;
        if (_view.Exists()) _view.OnProcessTutorialExternal();
    }
}
