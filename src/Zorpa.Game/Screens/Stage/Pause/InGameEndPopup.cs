namespace Zorpa;

/// <summary>Shows how close the player is, before the stage is left for good.</summary>
[Bundleable("Ingame_P_End")]
public partial class InGameEndPopup : BaseEndPopup
{
    [Authored] private MissionRow _missionHolders = null!;

    protected override void OnShow() => _missionHolders.ShowProgress();

    protected override void OnClose() => UIManager.RenewDimmed();
}
