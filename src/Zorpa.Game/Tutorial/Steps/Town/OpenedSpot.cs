namespace Zorpa;

/// <summary>The place in the town that has opened last. Lessons speak of it.</summary>
internal sealed class OpenedSpot
{
    public static OpenedSpot Current => Host.Current.Service<OpenedSpot>();

    public SpotActor? Spot { get; set; }
    public OpenSpotActor? Sign { get; set; }
}
