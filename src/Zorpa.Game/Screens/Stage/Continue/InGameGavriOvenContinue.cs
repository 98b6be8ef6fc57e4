namespace Zorpa;

/// <summary>The same while Gavri's oven is on, with the bread that would be lost.</summary>
[Bundleable("Ingame_P_GavriOvenContinue")]
[Later("the bread")]
public partial class InGameGavriOvenContinue : ContinuePopup;
