namespace Zorpa;

/// <summary>Glitter on both sides of the board when half of it popped.</summary>
[Bundleable("Ingame_TextComboFXSide")]
public class StageTextComboSideEffect : BaseUI;
