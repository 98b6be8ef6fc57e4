namespace Zorpa;

/// <summary>Halts a stage.</summary>
[Bundleable("Ingame_P_Pause")]
[Later("its buttons")]
public class InGamePause : BaseUI;
