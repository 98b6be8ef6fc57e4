namespace Zorpa;

/// <summary>Lets the player skip how a part of the town opens.</summary>
[Bundleable("home_areaopen")]
public sealed class HomeAreaOpen : BaseUI;
