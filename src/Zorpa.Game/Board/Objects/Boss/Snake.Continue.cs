using System.Collections;

namespace Zorpa;

// It was at the pot, and the player plays on: it has to go back by as many cells as were bought.
public partial class Snake
{
    private const float ScreenTime = 1.7f;
    private const float CountTime = 0.17f;
    private const float FlinchTime = 0.1f;

    private int _lastContinueCount;

    /// <summary>The player sees how it is sent back, and skills wait for that.</summary>
    public bool IsContinue { get; private set; }

    public void AddBallCount(int count) => _lastContinueCount = count;

    public void OnGameContinue()
    {
        if (IsAtPot) Util.Run(StepBack());
    }

    private IEnumerator StepBack()
    {
        IsContinue = true;
        Game.Cycle.RegistWaitingObject(this);
        try
        {
            CalmDown();
            yield return Util.WaitForSeconds(ScreenTime);
            var parts = _bodies.Take(_lastContinueCount).ToList();
            foreach (var part in parts)
            {
                part.PlayAnimation("Select");
                SoundManager.PlaySfx("bubble_boss_select");
                yield return Util.WaitForSeconds(CountTime);
            }
            yield return Util.WaitForSeconds(FlinchTime);
            foreach (var part in parts)
            {
                part.PlayAnimation("Hit02");
                yield return Util.WaitForSeconds(FlinchTime);
            }
            GoBack(MoveState.UP_CONTINUE, TimePerCell * _lastContinueCount);
            StartMove();
            yield return null;
        }
        finally
        {
            Game.Cycle.ReleaseWaitingObject(this);
            IsContinue = false;
        }
    }
}
