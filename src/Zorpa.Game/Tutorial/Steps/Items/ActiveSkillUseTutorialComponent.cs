using System.Collections;

namespace Zorpa;

/// <summary>Waits until the visitor's skill is called, for as long as it can be.</summary>
public sealed class ActiveSkillUseTutorialComponent : TutorialComponent
{
    /// <summary>Only the skill itself can be touched.</summary>
    public override void Init(TutorialView? view)
    {
        if (!view.Exists()) return;
        view.DisableTouch();
        UIManager.EnableTouchCanvasGroup();
        view.Run(WaitForSkill(view));
    }

    private static IEnumerator WaitForSkill(TutorialView view)
    {
        while (Game.Character.IsSkillUseEnable) yield return null;
        view.OnProcessTutorialExternal();
    }
}
