namespace Zorpa;

/// <summary>Tells how much of something is still missing.</summary>
[Bundleable("home_notenough")]
public sealed class HomeKeyNotEnoughPopup : BaseUI;
