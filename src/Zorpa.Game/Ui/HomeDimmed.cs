namespace Zorpa;

/// <summary>Darkens the town for its own scenes. The dimmer below popups is another one.</summary>
[Bundleable("Home_Dimmed")]
public sealed class HomeDimmed : BaseUI;
