namespace Zorpa;

/// <summary>The screen shines while a skill begins to ask where.</summary>
[Bundleable("Ingame_InputEffect")]
public class InGameInputEffect : BaseUI;
