namespace Zorpa;

/// <summary>Halts a stage.</summary>
[Bundleable("Ingame_P_Pause")]
[Later("its buttons")]
public class InGamePause : BaseUI
{
    /// <summary>The stage goes on.</summary>
    public void Continue() { }
}
