namespace Zorpa;

/// <summary>A place in the town that can be decorated.</summary>
[Later("the town")]
public class SpotActor : Component
{
    public enum State { None, Locked, Unlocked, DecoPlaced }
}
