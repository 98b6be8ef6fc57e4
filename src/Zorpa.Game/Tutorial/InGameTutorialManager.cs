namespace Zorpa;

/// <summary>Explains a stage while it is played.</summary>
[Later("tutorials")]
public class InGameTutorialManager : BaseActor
{
    public static bool IsBusy => false;

    /// <summary>Whether this stage is explained.</summary>
    public bool HasTutorial() => false;

    /// <summary>Chooses what the stage explains.</summary>
    public void SetNextTutorial() { }
}
