namespace Zorpa;

/// <summary>Explains a stage while it is played.</summary>
[Later("tutorials")]
public class InGameTutorialManager : BaseActor
{
    public static bool IsBusy => false;
}
