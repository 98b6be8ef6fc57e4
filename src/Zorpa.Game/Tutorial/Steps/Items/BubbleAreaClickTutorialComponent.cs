/*
 * Lays the template over the shooter's current ball; the touch swaps the balls, undoes the lift
 * and clears the view's dimming, words and template.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The player swaps the two balls, with a tap on the shooter.</summary>
public sealed class BubbleAreaClickTutorialComponent : TemplateClickTutorialComponent
{
    private TutorialView? _view;

    public override void Init(TutorialView? view)
    {
        _view = view;
        // The base creates Template, so the placing below must follow it.
        base.Init(view);
        if (Template is { } area) area.Transform.Position = Game.Shooter.CurrentBubbleHolder.Transform.Position;
        Game.Shooter.UpwardCharacterTutorial(withNextBall: true);
    }

    public override IEnumerator DoAction(Pos3? touched)
    {
        SoundManager.PlayButtonGlobalDefault();
        Game.Shooter.ExchangeBubble();
        Game.Shooter.RestoreCharacterTutorial();
        _view?.HideDimmed();
        _view?.HideSpeech();
        _view?.RemoveTemplate();
        // Holds the step for 0.3 seconds after the swap.
        yield return Util.WaitForSeconds(0.3f);
    }
}
