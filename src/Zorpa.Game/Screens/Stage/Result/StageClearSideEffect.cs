namespace Zorpa;

/// <summary>Confetti from both sides when a stage is won.</summary>
[Bundleable("Ingame_ClearBonusFXSide")]
public class StageClearSideEffect : BaseUI;
