namespace Zorpa;

/// <summary>The goals of a stage.</summary>
[Bundleable("Ingame_UI_Mission")]
[Later("the goals")]
public class InGameMissionUI : BaseUI;
