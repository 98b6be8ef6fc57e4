namespace Zorpa;

/// <summary>The visitor's costume lets it use its skill once more.</summary>
[Bundleable("Ingame_CostumeEFF")]
public class InGameCostumeFx : BaseUI
{
    public const float FX_TIME = 2;

    protected override void OnShow() => CloseAfter(FX_TIME);
}
