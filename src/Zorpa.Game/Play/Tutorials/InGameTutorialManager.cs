namespace Zorpa;

/// <summary>Explains a stage while it is played.</summary>
[Later("tutorials")]
public class InGameTutorialManager : BaseActor
{
    public static bool IsBusy => false;

    /// <summary>Whether this stage is explained.</summary>
    public bool HasTutorial() => false;

    /// <summary>Gives the player what the stage's popup explains. False when it explains nothing.</summary>
    public static bool CheckIngamePopupTutorial() => false;

    /// <summary>Explains the result.</summary>
    public void SetClearTutorial() { }

    /// <summary>Chooses what the stage explains.</summary>
    public void SetNextTutorial() { }

    /// <summary>Of whom a boss's stage speaks.</summary>
    public void SetBoss(Snake boss) { }

    /// <summary>What that boss is after.</summary>
    public void SetPot(BaseAnimatingSprite pot) { }
}
