/*
 * Gives the popups that ask before a stage is left their two ways out: back through InGamePause,
 * or home through StageManager.Giveup and GoMyTown. The buttons are wired in OnInit, so a subclass
 * that overrides it must call the base.
 */
using static Zorpa.LoadingManager;

namespace Zorpa;

/// <summary>The last question before a stage is left for good.</summary>
public abstract class BaseEndPopup : BaseUI
{
    [Authored] protected Button _townBtn = null!;
    [Authored] private Button _continueBtn = null!;

    public void OnClickPlay()
    {
        SoundManager.PlayButtonCancelDefault();
        UIManager.Close(this);
        UIManager.GetUI<InGamePause>()?.Continue();
    }

    public void OnClickFinish()
    {
        // InGamePause holds the clock at 0 while it waits.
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
}
