namespace Zorpa;

/// <summary>The result of a stage that was won.</summary>
[Bundleable("Ingame_ResultClear")]
[Later("stars and rewards")]
public class StageClearPopup : BaseUI;
