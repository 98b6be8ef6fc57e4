using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>Lifts something of the stage above the darkness for as long as a step speaks of it.</summary>
public abstract class BoardTutorialComponent : TutorialComponent
{
    protected BoardTutorialComponent() => (ProcessType, IsDimmedUse) = (TutorialProcessType.DimmedTouch, true);

    /// <summary>The shooter is seen with its ball.</summary>
    [Authored] public bool IsCharEmphasis { get; set; }

    [Authored] public bool IsNextShootBubbleEmphasis { get; set; }

    public override void Init(TutorialView? view)
    {
        Game.Shooter.TurnOffTouch();
        if (IsDimmedUse) Raise();
        if (IsCharEmphasis) Game.Shooter.UpwardCharacterTutorial(IsNextShootBubbleEmphasis);
    }

    /// <summary>The finger belongs where the arrow would point.</summary>
    public override Vector3 GetHandPos() => GetArrowPos();

    public override IEnumerator DoAction(Pos3? touched)
    {
        if (IsDimmedUse) Restore();
        if (IsCharEmphasis) Game.Shooter.RestoreCharacterTutorial();
        yield return null;
    }

    protected abstract void Raise();

    protected abstract void Restore();
}
