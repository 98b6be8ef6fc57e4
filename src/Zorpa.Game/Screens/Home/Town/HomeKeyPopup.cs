namespace Zorpa;

/// <summary>Tells what has come for the player.</summary>
[Bundleable("home_keyenough")]
public sealed class HomeKeyPopup : BaseUI;
