namespace Zorpa;

/// <summary>The edges of the screen turn red: few balls are left.</summary>
[Bundleable("Ingame_Impendence")]
public class InGameBubbleImpendence : BaseUI;
