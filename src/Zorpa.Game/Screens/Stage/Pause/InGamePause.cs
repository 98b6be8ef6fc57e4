namespace Zorpa;

/// <summary>
/// Halts a stage: while it is open, game time stands still and no phase ends. However it goes away, the stage moves again.
/// </summary>
[Bundleable("Ingame_P_Pause")]
public partial class InGamePause : BaseUI
{
    [Authored] private Text _stageText = null!;
    [Authored] private Text _bgmText = null!;
    [Authored] private Text _sfxText = null!;
    [Authored] private Toggle _bgmSwitch = null!;
    [Authored] private Toggle _sfxSwitch = null!;
    [Authored] private Button _btnRestart = null!;
    [Authored] private Button _btnContinue = null!;
    [Authored] private Button _btnMyTown = null!;

    /// <summary>What waits for this popup; null while the stage moves.</summary>
    private BaseGameManager? _waiting;

    /// <summary>The stage goes on as it was.</summary>
    public void Continue()
    {
        SoundManager.PlaySfx("skill_resume");
        UIManager.PopState();
        UIManager.Close(this);
        Release();
        Game.Cycle.GameResume();
    }

    public void OnClickContinue()
    {
        SoundManager.PlayButtonGlobalDefault();
        Continue();
    }

    public override void OnClickClose() => OnClickContinue();

    public void OnChangeBgmValue()
    {
        Setting.IsBGMEnable = !Setting.IsBGMEnable;
        if (Setting.IsBGMEnable) SoundManager.OnBgm();
        else SoundManager.OffBgm();
        Setting.Save();
        SoundManager.PlayButtonGlobalDefault();
        Refresh();
    }

    /// <summary>Its click is heard when there is sound again.</summary>
    public void OnChangeSfxValue()
    {
        Setting.IsSoundEnable = !Setting.IsSoundEnable;
        Setting.Save();
        if (Setting.IsSoundEnable) SoundManager.OnSfx();
        else SoundManager.OffSfx();
        Refresh();
        SoundManager.PlayButtonGlobalDefault();
    }

    protected override void OnInit()
    {
        _btnContinue.Clicked += OnClickContinue;
        _btnRestart.Clicked += OnClickRestart;
        _btnMyTown.Clicked += OnClickMyTown;
        _bgmSwitch.Object.Need<Button>().Clicked += OnChangeBgmValue;
        _sfxSwitch.Object.Need<Button>().Clicked += OnChangeSfxValue;
    }

    protected override void OnShow()
    {
        _stageText.Value = $"STAGE {StageManager.BalanceInfo?.StageBalance.StageNo}";
        _bgmText.Value = Localizator.ToLocalString("#ui_option_bgm");
        _sfxText.Value = Localizator.ToLocalString("#ui_option_sfx");
        Refresh();
        Halt();
    }

    protected override void OnClose() => Release();

    /// <summary>Also when the scene ends while the restart hides this popup.</summary>
    protected override void OnDestroyed() => Release();

    private void Halt()
    {
        StageManager.StopTimer();
        Host.Clock.Scale = 0;
        _waiting = Game.Cycle;
        _waiting.RegistWaitingObject(this);
    }

    private void Release()
    {
        if (_waiting is not { } cycle) return;
        _waiting = null;
        Host.Clock.Scale = 1;
        // The next stage has its own time.
        if (!cycle.Exists()) return;
        cycle.ReleaseWaitingObject(this);
        StageManager.StartTimer();
    }

    private void Refresh()
    {
        _bgmSwitch.IsOn = Setting.IsBGMEnable;
        _sfxSwitch.IsOn = Setting.IsSoundEnable;
        _btnRestart.Object.IsActive = StageManager.Kind.CanRestart;
    }
}
