namespace Zorpa;

/// <summary>
/// Halts a stage: while it is open, game time stands still and no phase ends. However it goes away, the stage moves again.
/// </summary>
[Bundleable("Ingame_P_Pause")]
public partial class InGamePause : BaseUI
{
    [Authored] private Text _stageText = null!;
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

    protected override void OnInit()
    {
        _btnContinue.Clicked += OnClickContinue;
        _btnRestart.Clicked += OnClickRestart;
        _btnMyTown.Clicked += OnClickMyTown;
    }

    protected override void OnShow()
    {
        _stageText.Value = $"STAGE {StageManager.BalanceInfo?.StageBalance.StageNo}";
        _btnRestart.Object.IsActive = StageManager.Kind.CanRestart;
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
}
