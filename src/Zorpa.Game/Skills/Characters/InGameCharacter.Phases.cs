/*
 * Passes the phases of the game's cycle on to the skill's material, and reports back with
 * EndMyCycle, EndSkillCycle or EndClearCycle. OnReadyForSkill and OnUseSkill hold that report back
 * for as long as _characterSkill needs. _isUsable is true from OnWaitForFire until OnFire, which
 * is the span in which IsSkillUseEnable can let the player cast. The handlers for win, loss, pause
 * and continue report nothing to the cycle.
 */
namespace Zorpa;

// What it does in each phase: its skill hears of all of them.
public partial class InGameCharacter
{
    /// <summary>A shot is awaited, and the skill can take its place.</summary>
    private bool _isUsable;

    public override void OnGameStart()
    {
        _isBoosting = false;
        Game.Cycle.RegistSkillCaster(this);
        // Also those that come later, by a switch of phases.
        _materials.ForEach(material => material.DoGameStart(this));
        CurrentMaterial?.StartPassiveSkill(SkillInvokeType.PASSIVE_GAMESTART, this);
        EndMyCycle();
    }

    public override void OnReady()
    {
        CurrentMaterial?.DoReady(this);
        EndMyCycle();
    }

    public override void OnWaitForFire()
    {
        _isUsable = true;
        // Goes to all materials, not just the current one, so a material hears of each turn even
        // while another phase is on.
        _materials.ForEach(material => material.OnWaitForFireIgnorePhase(this));
        EndMyCycle();
    }

    public override void OnFire()
    {
        _isUsable = false;
        CurrentMaterial?.DoFire(this);
        EndMyCycle();
    }

    public override void OnArriveBubble()
    {
        CurrentMaterial?.DoArriveBubble(this);
        EndMyCycle();
    }

    public override void OnPostPop()
    {
        CurrentMaterial?.DoPostPop(this);
        EndMyCycle();
    }

    public override void OnCheckSkill()
    {
        CheckSkillGaugeActive();
        EndMyCycle();
    }

    public override void OnReadyToNextTurn()
    {
        CurrentMaterial?.DoReadyToNextTurn(this);
        EndMyCycle();
    }

    public override void OnEndTurn()
    {
        // Does nothing unless the shooter's turn has ended, so a timed phase can outlast this
        // call.
        ExitPhaseSkill();
        EndMyCycle();
    }

    public override void OnReadyForSkill()
    {
        _characterSkill?.OnReadyForSkill();
        CurrentMaterial?.DoReadyForSkill(this);
        Util.DelayedAction(EndSkillCycle, _characterSkill?.ReadyTime ?? 0);
    }

    public override void OnUseSkill()
    {
        // Must come before DoUseSkill: StartTimePhase skips a _timer that is still null, so a time
        // phase begun by the material would run without its clock.
        ShowTimer();
        CurrentMaterial?.DoUseSkill(this);
        // With WaitEnd the skill itself calls EndSkillCycle; otherwise UseTime decides, or 0
        // seconds where there is no _characterSkill.
        if (_characterSkill is { WaitEnd: true }) _characterSkill.WaitSkillEnd(EndSkillCycle);
        else Util.DelayedAction(EndSkillCycle, _characterSkill?.UseTime ?? 0);
    }

    public override void OnPostPopSkill()
    {
        CurrentMaterial?.DoPostPopSkill(this);
        EndSkillCycle();
    }

    public override void OnEndSkill()
    {
        CurrentMaterial?.DoEndSkill(this);
        EndSkillCycle();
    }

    public override void OnClearCharacterSkill()
    {
        if (IsUsable()) UIManager.CloseUI<CharacterSkillGauge>();
        EndClearCycle();
    }

    public virtual void OnGameWin() => StopShow();

    public virtual void OnGameLose() => StopShow();

    public virtual void OnGameForceLose() => StopShow();

    public virtual void OnGamePause()
    {
        // GoOnAfter adds nothing to its count while this is set: a phase of 10 seconds paused
        // after 4 still has 6 left.
        _isPaused = true;
        CurrentMaterial?.DoGamePause(this);
    }

    public virtual void OnGameResume()
    {
        _isPaused = false;
        CurrentMaterial?.DoGameResume(this);
    }

    public virtual void OnGameContinue() => CurrentMaterial?.DoGameContinue(this);

    public void OnShowContinuePopup() => OnGamePause();

    public void OnCloseContinuePopup() => OnGameResume();

    private void StopShow()
    {
        _characterSkill?.Stop();
        EndPhase();
    }
}
