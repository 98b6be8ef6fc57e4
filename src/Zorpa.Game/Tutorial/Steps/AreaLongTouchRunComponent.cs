namespace Zorpa;

/// <summary>Asks the player to hold the place that has opened.</summary>
[Later("tutorials")]
public class AreaLongTouchRunComponent
{
    /// <summary>The one that has opened last.</summary>
    public static OpenSpotActor? OpenSpotActor { get => null; set { } }
}
