using PB.Stage;

namespace Zorpa;

// How many balls are left.
public partial class Shooter
{
    private const int WARNING_BALL_COUNT = 5;

    private BaseBallCount _ballCount = null!;

    /// <summary>Bought balls are being counted up before the player's eyes.</summary>
    private bool _isUpdatingCount;

    public int GetRemainTurn() => _ballCount.Count;

    /// <summary>No balls are left.</summary>
    public virtual bool IsTurnEnded() => !HasBalls(1);

    /// <summary>So few are left that the visitor is worried.</summary>
    public virtual bool IsWarning() => IsFewLeft;

    /// <summary>The share of the balls that was used, 0 to 1. More were bought when it is less.</summary>
    public float GetConsumeTurnPer()
    {
        var given = Game.StageBalanceInfo.StageBalance.BallCount;
        return given > 0 ? 1 - (float)_ballCount.Count / given : 0;
    }

    /// <summary>A shot didn't cost its ball.</summary>
    public virtual void AddBallCount() => _ballCount++;

    /// <summary>
    /// The balls are there at once, whatever is shown. Only a continue counts some numbers up, until <see cref="OnCount"/>.
    /// </summary>
    public virtual void AddBallCount(int count)
    {
        if (count <= 0) return;
        if (_ballCount <= 0 && !_nextBubble.Exists()) ReadyToNextBubble();
        // What was taken beyond the last ball is no debt: bought balls are all there.
        _ballCount += count - Math.Min(GetRemainTurn(), 0);
        if (IsContinue && InGameBubbleCount.CountsUp(count) && UIManager.IsActivated<InGameBubbleCount>()) BeginCountUp(count);
        else if (IsContinue) OnCount();
        else if (!_isUpdatingCount)
        {
            ShowCount();
            _countWarningEffect?.Play("Count");
        }
    }

    public void SubtractBallCount(int count) => _ballCount -= count;

    /// <summary>The count-up of added balls has been seen.</summary>
    public void OnCount()
    {
        _isUpdatingCount = false;
        TurnOnTouchIfAwaited();
        ShowCount();
        Rejoice();
        if (!IsFewLeft) Game.PlayInGameBgm();
    }

    public void ResetCount() => InitCountObj();

    /// <summary>The balls that are left, for the server's bonus.</summary>
    public virtual void AddShootingBubbleMapData(IList<PBBubbleBonus> bonuses) =>
        bonuses.Add(new PBBubbleBonus { BubbleType = ShootingBubble, Count = GetRemainTurn() });

    /// <summary>The game was interrupted by a preview.</summary>
    public void OnResumeCycle()
    {
        PlayIdle();
        _ballCount.UpdateCount();
    }

    protected virtual bool HasBalls(int number) => _ballCount >= number;

    protected virtual void ConsumeBall()
    {
        _ballCount--;
        if (_ballCount == WARNING_BALL_COUNT && !Game.Cycle.IsWin() && !Game.IsTimeStopped) StartWarning();
    }

    /// <summary>A stage without balls is told to the player before it begins.</summary>
    protected virtual int FirstCount => Math.Max(Game.StageBalanceInfo.StageBalance.BallCount, 0);

    private void SetFirstCount()
    {
        _ballCount.Set(FirstCount);
        HideCount();
    }
}
