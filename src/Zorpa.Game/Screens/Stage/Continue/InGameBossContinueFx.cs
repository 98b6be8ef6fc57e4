namespace Zorpa;

/// <summary>Helps against a boss when a stage goes on.</summary>
[Bundleable("Ingame_ItemCell")]
public partial class InGameBossContinueFx : BaseContinueFx
{
    protected override string Sound => "item_boss_continue";
}
