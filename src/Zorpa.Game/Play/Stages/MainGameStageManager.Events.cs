namespace Zorpa;

public partial class MainGameStageManager : IGameEventListener
{
    protected int _lastContinueCount;

    /// <summary>The bubble that walks a way is told where it goes next.</summary>
    public virtual void ProcessPathView(Bubble walker, Pos3 next) { }

    /// <summary>How many balls the last continue brought.</summary>
    public virtual void AddBallCount(int count) => _lastContinueCount = count;

    public virtual void OnGameLose() { }

    public virtual void OnGameForceLose() { }

    public virtual void OnGamePause() { }

    public virtual void OnGameResume() { }

    public virtual void OnGameContinue()
    {
        UIManager.ShowUI<InGameBubbleContinueFx>()?.PlayContinueEffect(_lastContinueCount);
        if (UIManager.IsActivated<InGameBubbleCount>()) UIManager.GetUI<InGameBubbleCount>()?.PlayEffect(_lastContinueCount);
    }

    /// <summary>Whether something on the board still acts that a skill has to wait for.</summary>
    public virtual bool IsWaitForStageObject() => false;
}
