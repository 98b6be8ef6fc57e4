namespace Zorpa;

/// <summary>Numbers of a running stage, for developers.</summary>
[Bundleable("Ingame_Debug")]
[Later("the numbers")]
public class InGameDebugUI : BaseUI;
