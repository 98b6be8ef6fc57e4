using System.Collections;

namespace Zorpa;

// What becomes of the balls and the visitor when the stage is won or lost.
public partial class Shooter
{
    private const string ShootingBubble = "shooting_bubble";
    private const string PutAway = "stage_clear_bonus_shooting_deactivate";
    private const float CoinInterval = 0.1f;
    private const float CoinSpawnDelay = 1;
    private const float WinDelay = 1.6f;
    private const float HandsEmptyDelay = 0.5f;
    private const float DisappearTime = 0.2f;

    /// <summary>After this share of its clip the winner has jumped enough and only rocks.</summary>
    private const float JumpingShare = 0.31f;

    public virtual void OnGameWin()
    {
        _hasWon = true;
        CancelBoringWait();
        TurnOffTouch();
        HideWarning();
        // Few balls are no alarm any more.
        if (_impedenceBallCountObj is { IsActive: true }) ShowCount(isAlarm: false);
        if (_shootBubble.Exists()) ReturnShootBubble();
        else Rejoice();
        if (_ballCount <= 0) SoundManager.PlaySfx(PutAway);
        Util.DelayedAction(() =>
        {
            SoundManager.PlaySfx("ui_stageclear");
            Pose(IN_WIN);
        }, WinDelay);
    }

    public void OnGameLose()
    {
        CancelBoringWait();
        Dismiss(_nextBubble);
        _nextBubble = null;
        SoundManager.PlaySfx(PutAway);
        Pose(IN_LOSE);
        PlayVoice();
    }

    public void OnGameForceLose() => OnGameLose();

    public override void OnReadyForClear() => EndClearCycle();

    public override void OnClearShootingBubbles()
    {
        if (_ballCount <= 0) EndClearCycle();
        else Util.Run(TurnBallsIntoCoins());
    }

    /// <summary>The player doesn't wait for the bonus.</summary>
    public void OnSkipClear() => _ballCount.Set(0);

    private static void Dismiss(Bubble? bubble)
    {
        if (!bubble.Exists()) return;
        bubble.Disappear();
        bubble.RemoveSelfWithoutMissionUpdate(DisappearTime);
    }

    private IEnumerator TurnBallsIntoCoins()
    {
        SoundManager.PlaySfx("stage_clear_count");
        SoundManager.PlaySfx("stage_clear_bonus_shooting_activate");
        _nextBubble?.RemoveSelf(0);
        _nextBubble = null;
        while (_ballCount > 0)
        {
            Game.StageClear.SpawnClearCoin(ShootingBubble, _nextBubbleHolder.Transform.Position);
            _ballCount--;
            yield return Util.WaitForSeconds(CoinInterval);
        }
        yield return Util.WaitForSeconds(CoinSpawnDelay);
        SoundManager.PlaySfx(PutAway);
        // All is counted, and the result only comes in a moment.
        if (_shooter.Exists() && _shooter.GetCurrentAnimationNormalizedTime() > JumpingShare) Pose(IN_WIN);
        EndClearCycle();
    }

    /// <summary>Back onto the plate, from where its coins fly.</summary>
    private void ReturnShootBubble()
    {
        Dismiss(_nextBubble);
        (_nextBubble, _shootBubble) = (_shootBubble!, null);
        _nextBubble.AttachWithSortLayer(Object, SortingLayer.ONINGAMEUI);
        Move.MoveLinear(new MoveInfo(_nextBubble.Object, _nextBubbleHolder.Transform.Position, CHANGE_TIME));
        PlayChange();
        Util.DelayedAction(Rejoice, HandsEmptyDelay);
    }
}
