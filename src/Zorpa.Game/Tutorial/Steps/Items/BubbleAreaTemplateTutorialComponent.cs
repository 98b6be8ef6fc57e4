/*
 * Lifts the next ball once the template is set up, and undoes that on the touch.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Shows the ball that comes next.</summary>
public sealed class BubbleAreaTemplateTutorialComponent : TemplateClickTutorialComponent
{
    public override void Init(TutorialView? view)
    {
        base.Init(view);
        Game.Shooter.UpwardNextBall();
    }

    /// <summary>
    /// The base action is not called, so its button sound is left out.
    /// </summary>
    public override IEnumerator DoAction(Pos3? touched)
    {
        Game.Shooter.RestoreCharacterTutorial();
        yield return null;
    }
}
