using System.Collections;

namespace Zorpa;

/// <summary>For stages that end after some time instead of after some balls.</summary>
public class TimeShooter : Shooter
{
    private const long WarningTime = 175000;

    /// <summary>Milliseconds.</summary>
    private readonly long _turnTime = 180000;

    private long _startTime;

    private long PlayedTime => Now - _startTime;

    private long Now => Host.Settings.Time.GetUtcNow().ToUnixTimeMilliseconds();

    public override void OnGameStart()
    {
        base.OnGameStart();
        _startTime = Now;
    }

    public override bool IsTurnEnded() => PlayedTime > _turnTime;

    public override bool IsWarning() => PlayedTime > WarningTime;

    /// <summary>The time is taken when the wait begins: who has begun to think may finish the shot.</summary>
    protected override IEnumerator ShootChecker()
    {
        var isTimeUp = PlayedTime >= _turnTime;
        while (true)
        {
            if (SelectedCell is { } cell)
            {
                if (IsGoodTarget(cell)) break;
                if (isTimeUp) EndMyCycle();
                RefuseTarget(cell);
            }
            yield return null;
        }
        EndWaitForFire();
    }
}
