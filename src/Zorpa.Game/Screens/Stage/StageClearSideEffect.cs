namespace Zorpa;

/// <summary>Confetti from both sides when a stage is won.</summary>
[Bundleable("Ingame_ClearBonusFXSide")]
[Later("the effect")]
public class StageClearSideEffect : BaseUI;
