namespace Zorpa;

// What it does in each phase of a turn.
public partial class Shooter
{
    public override void OnReadyToStart()
    {
        TurnOffTouch();
        SetFirstCount();
        EndMyCycle();
    }

    public override void OnGameStart()
    {
        InitCountObj();
        ReadyToNextBubble();
        ComeIn();
        if (UIManager.GetUI<InGameSolvaneRecord>() is { IsActive: true } record) record.PlayRecordAnimation();
        Util.DelayedAction(EndStart, InGameTopBg.MISSION_DIMMED_DELAY);
    }

    public override void OnReady()
    {
        BringNextShootingBubble();
        EndCycleWithDelay(BRING_TIME);
    }

    public override void OnWaitForFire()
    {
        if (!Game.Cycle.IsUnderPlay())
        {
            _shootBubble?.SetSort(SortingLayer.BUBBLE);
            EndMyCycle();
            return;
        }
        var early = Game.IsTimeStopped ? SelectedCell : null;
        _map.Clear();
        StartBoringWait();
        _shootChcker = ShootChecker();
        TurnOnTouchIfAwaited();
        _map.SelectedCell = early;
    }

    public override void OnFire()
    {
        // The wait may have ended without a shot.
        if (_shootChcker is not null) StopShootCheck();
        if (!CanFire())
        {
            EndMyCycle();
            return;
        }
        CancelBoringWait();
        TurnOffTouch();
        var target = SelectedCell!;
        _map.Clear();
        ConsumeBall();
        Fire(target);
        SoundManager.PlaySfx("bubble_throw_basic");
        // Seconds count, so the player may already say where the next one goes.
        if (Game.IsTimeStopped) _map.TurnOnTouch();
        EndCycleWithDelay(MinShootTime);
    }

    /// <summary>Only now all combos of the pop are counted.</summary>
    public override void OnPostPop()
    {
        if (Game.Pops.IsUnderPop && Game.Pops.ComboCount % 2 == 0) Rejoice();
        EndMyCycle();
    }

    /// <summary>No balls are left, or a boss has won. Until the player is asked, visitor and count show it.</summary>
    public override void OnWaitForContinue()
    {
        Pose(_shootBubble.Exists() ? IN_IDLE_WARNING : IN_IDLE_WARNING_NO_BALL);
        _impedenceBallCountAnimator?.Play("Appear");
        EndMyCycle();
    }

    public override void OnReadyForSkill()
    {
        CancelBoringWait();
        TurnOffTouch();
        // A cell that another finger chose in the same step would be shot at in the middle of the skill.
        _map.Clear();
        EndSkillCycle();
    }

    public override void OnEndSkill()
    {
        // The player may throw it now, or swap it.
        ShowShootingBubble();
        if (IsShotAwaited) TurnOnTouch();
        EndSkillCycle();
    }

    private bool CanFire() => Game.Cycle.IsUnderPlay() && SelectedCell.Exists() && _shootBubble.Exists();
}
