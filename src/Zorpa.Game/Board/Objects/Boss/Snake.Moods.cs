using System.Collections;

namespace Zorpa;

// How it feels, which the whole body and the pot show.
public partial class Snake
{
    private const float WARNING_TIME = 5;
    private const float TIME_INTERVAL_DIE = 0.1f;

    /// <summary>After the last part has burst, the player sees what blooms there before anything covers it.</summary>
    private const float FeastTime = 1;

    private const string Damage = "Damage";
    private const string Warning = "Impendence";
    private const string Win = "Win";
    private const string Lose = "Lose";

    /// <summary>What the head does when it does nothing else.</summary>
    private const string Rest = "Default03";

    private AnimState _animState;
    private uint _warningSoundId;

    public enum AnimState
    {
        DEFAULT,

        /// <summary>The pot is near.</summary>
        WARNING,

        /// <summary>Little is left of its life.</summary>
        HP_LACK,

        /// <summary>It was beaten.</summary>
        LOSE,

        /// <summary>It has the pot, or the player has given up.</summary>
        WIN,
    }

    /// <summary>What has ended stays as it ended.</summary>
    public override void PlayAnimation(string name)
    {
        if (_animState is not (AnimState.LOSE or AnimState.WIN)) base.PlayAnimation(name);
    }

    public void PlayAllDefault()
    {
        foreach (var body in _bodies) PlayDefault(body);
    }

    public void PlayAllBodyAnimation(string name)
    {
        foreach (var body in _bodies) body.PlayAnimation(name);
    }

    public override void PullUpToHigherLayer()
    {
        base.PullUpToHigherLayer();
        foreach (var body in _bodies.OfType<SnakeBody>()) body.PullUpToHigherLayer();
    }

    public override void RestoreHigherOrder()
    {
        base.RestoreHigherOrder();
        foreach (var body in _bodies.OfType<SnakeBody>()) body.RestoreHigherOrder();
    }

    /// <summary>The stage is lost, whoever won it.</summary>
    public void OnGameLose()
    {
        Triumph();
        Game.IngameItem.OnGameForceLoseImmediately();
    }

    private void PlayDefault(BaseAnimatingSprite part)
    {
        if (part is SnakeBody body) body.PlayStoredDefault();
        else PlayAnimation(Rest);
    }

    private void PlayMood(BaseAnimatingSprite part)
    {
        switch (_animState)
        {
            case AnimState.DEFAULT: PlayDefault(part); break;
            case AnimState.WARNING: part.PlayAnimation(Warning); break;
            case AnimState.HP_LACK: part.PlayAnimation(Damage); break;
        }
    }

    private void Warn()
    {
        _animState = AnimState.WARNING;
        SoundManager.PlaySfx("bubble_boos_impendence");
        SoundManager.PlaySfx("bubble_boss_alert", id => _warningSoundId = id);
        _flowerPot?.PlayAnimation(Warning);
        PlayAllBodyAnimation(Warning);
    }

    private void CalmDown()
    {
        StopAlert();
        _animState = AnimState.DEFAULT;
        PlayAllDefault();
        _flowerPot?.PlayAnimation("Default");
    }

    private void Weaken()
    {
        StopAlert();
        _animState = AnimState.HP_LACK;
        PlayAllBodyAnimation(Damage);
    }

    private void TakePot()
    {
        _moveRoutine?.Stop();
        SoundManager.PlaySfx("bubble_boss_win");
        Triumph();
        UIManager.GetUI<InGameItem>()?.OnGameContinueOpen();
        Game.Cycle.GoContinue();
    }

    private void Triumph()
    {
        if (_animState == AnimState.WIN) return;
        StopAlert();
        PlayAllBodyAnimation(Win);
        _animState = AnimState.WIN;
        _flowerPot?.PlayAnimation(Win);
    }

    private void Die()
    {
        _moveRoutine?.Stop();
        StopAlert();
        _animState = AnimState.LOSE;
        _hit.Clear();
        _flowerPot?.PlayAnimation(Lose);
        Util.Run(FallApart());
        Game.Cycle.HoldPhase(this, _bodies.Count * TIME_INTERVAL_DIE + FeastTime);
        ReportLife();
        Game.Cycle.GoWin();
    }

    /// <summary>From the head to the tail.</summary>
    private IEnumerator FallApart()
    {
        for (var i = _bodies.Count - 1; i >= 0; i--)
        {
            // Its own way to play is closed by now.
            _bodies[i].PlayAnimation(Lose, 0);
            SoundManager.PlaySfx("bubble_boss_disappear");
            yield return Util.WaitForSeconds(TIME_INTERVAL_DIE);
        }
        Game.Shooter.Rejoice();
    }

    private void StopAlert()
    {
        Host.Sounds.Stop(_warningSoundId);
        _warningSoundId = 0;
    }
}
