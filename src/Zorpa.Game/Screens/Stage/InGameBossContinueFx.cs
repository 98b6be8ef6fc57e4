namespace Zorpa;

/// <summary>Helps against a boss when a stage goes on.</summary>
[Bundleable("Ingame_ItemCell")]
[Later("the effect")]
public class InGameBossContinueFx : BaseUI;
