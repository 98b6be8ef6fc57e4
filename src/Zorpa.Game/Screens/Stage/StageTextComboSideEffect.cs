namespace Zorpa;

/// <summary>Glitter on both sides of the board when half of it popped.</summary>
[Later("the glitter")]
public class StageTextComboSideEffect : BaseUI;
