namespace Zorpa;

/// <summary>Balls for a stage that goes on.</summary>
[Bundleable("Ingame_BubbleContinue")]
public class InGameBubbleContinue : BaseUI;
