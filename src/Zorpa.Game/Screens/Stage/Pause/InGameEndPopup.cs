using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>Shows how close the player is, before the stage is left for good.</summary>
[Bundleable("Ingame_P_End")]
public partial class InGameEndPopup : BaseUI
{
    [Authored] private Button _townBtn = null!;
    [Authored] private Button _continueBtn = null!;
    [Authored] private MissionRow _missionHolders = null!;

    public void OnClickPlay()
    {
        SoundManager.PlayButtonCancelDefault();
        UIManager.Close(this);
        UIManager.GetUI<InGamePause>()?.Continue();
    }

    public void OnClickFinish()
    {
        Host.Clock.Scale = 1;
        SoundManager.PlayButtonGlobalDefault();
        StageManager.Giveup(GoMyTown);
    }

    public void GoMyTown()
    {
        Game.Cycle.GoGiveUp();
        (_townBtn.IsInteractive, _continueBtn.IsInteractive) = (false, false);
        Host.Clock.Scale = 1;
        SceneManager.LoadHomeScene(LoadingFlag.DEFAULT);
    }

    protected override void OnInit()
    {
        _townBtn.Clicked += OnClickFinish;
        _continueBtn.Clicked += OnClickPlay;
    }

    protected override void OnShow() => _missionHolders.ShowProgress();

    protected override void OnClose() => UIManager.RenewDimmed();
}
