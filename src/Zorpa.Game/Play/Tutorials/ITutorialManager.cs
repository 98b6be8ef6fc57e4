namespace Zorpa;

/// <summary>Chooses lessons, and hears how they end.</summary>
public interface ITutorialManager
{
    /// <summary>The last lesson is gone, and another one may follow.</summary>
    void SetNextTutorial();

    void OnTutorialComplete(int tutorialId);

    /// <summary>It could not begin or go on.</summary>
    void OnTutorialBreak();
}
