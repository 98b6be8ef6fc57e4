/*
 * Creates a template from TemplateResource, hands it to the view and takes the arrow and finger
 * places from it. Subclasses adjust the template in Prepare, or extend Init and DoAction.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Shows something above the darkness, mostly a copy of a button, and waits until it is touched.</summary>
public class TemplateClickTutorialComponent : TutorialComponent
{
    public TemplateClickTutorialComponent() => (ProcessType, IsDimmedUse) = (TutorialProcessType.ButtonClick, true);

    protected TutorialTemplate? Template { get; private set; }

    public override void Init(TutorialView? view)
    {
        if (Game.HasInstance()) Game.Shooter.TurnOffTouch();
        // Template is not set when the view, the resource or the TutorialTemplate is missing, so
        // subclasses must allow for null.
        if (!view.Exists() || TemplateResource?.Instantiate().Get<TutorialTemplate>() is not { } template) return;
        Template = template;
        template.TutorialView = view;
        // Runs before the view receives the template, so its text is already filled in by then.
        Prepare(template);
        view.SetTemplateObj(template);
    }

    public override Vector3 GetArrowPos() => Template?.GetArrowPosition() ?? default;

    public override Vector3 GetHandPos() => Template?.GetHandPosition() ?? default;

    public override IEnumerator DoAction(Pos3? touched)
    {
        SoundManager.PlayButtonGlobalDefault();
        yield return null;
    }

    /// <summary>Before it is seen.</summary>
    protected virtual void Prepare(TutorialTemplate template) { }
}
