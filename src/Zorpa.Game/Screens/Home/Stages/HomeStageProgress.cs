namespace Zorpa;

/// <summary>The map of all stages.</summary>
[Bundleable("Home_P_StageProgress")]
[Later("the map")]
public class HomeStageProgress : BaseUI;
