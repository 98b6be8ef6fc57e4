namespace Zorpa;

/// <summary>A ball is taken from the plate.</summary>
[Bundleable("Ingame_BubbleSubtraction")]
public class InGameBubbleSubtraction : BaseUI;
