namespace Zorpa;

/// <summary>Where the player picks another bubble to shoot.</summary>
[Bundleable("Ingame_BallChange")]
[Later("its slots")]
public class BubbleChangeHolder : BaseUI;
