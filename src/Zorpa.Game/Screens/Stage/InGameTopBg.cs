namespace Zorpa;

/// <summary>The bar above the board.</summary>
[Bundleable("Ingame_UI_Top")]
[Later("the bar itself")]
public class InGameTopBg : BaseUI
{
    /// <summary>Seconds for which the board is dimmed while the goals are told.</summary>
    public const float MISSION_DIMMED_DELAY = 0.4f;
}
