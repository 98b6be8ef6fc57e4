namespace Zorpa;

/// <summary>Asks before a stage is left.</summary>
[Bundleable("Ingame_P_End")]
[Later("the question")]
public class InGameEndPopup : BaseUI;
