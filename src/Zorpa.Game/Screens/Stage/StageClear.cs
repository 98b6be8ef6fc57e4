namespace Zorpa;

/// <summary>Over the board while what is left turns into coins.</summary>
[Bundleable("Ingame_ClearBonus")]
[Later("the banner")]
public class StageClear : BaseUI;
