namespace Zorpa;

/// <summary>Asks the player to choose the first decoration.</summary>
[Later("tutorials")]
public class DecoDimmedItemClickTutorialComponent
{
    /// <summary>The one that has opened last.</summary>
    public static SpotActor? SpotActor { get => null; set { } }
}
