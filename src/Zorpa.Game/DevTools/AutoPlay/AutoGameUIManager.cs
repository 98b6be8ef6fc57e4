namespace Zorpa;

/// <summary>Nobody reads what the stage asks for, so nothing waits for that.</summary>
public class AutoGameUIManager : GameUIManager
{
    private const float StartTime = 0.1f;

    public override void OnReadyToStart()
    {
        Initialize();
        EndCycleWithDelay(StartTime);
    }
}
