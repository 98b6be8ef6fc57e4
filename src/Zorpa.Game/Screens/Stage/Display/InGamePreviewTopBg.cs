namespace Zorpa;

/// <summary>The bar above the board of a skill's preview.</summary>
[Bundleable("Ingame_UI_PreviewTop")]
[Later("the bar itself")]
public class InGamePreviewTopBg : BaseUI
{
    public RainbowBombGauge? RainbowGauge { get; private set; }
}
