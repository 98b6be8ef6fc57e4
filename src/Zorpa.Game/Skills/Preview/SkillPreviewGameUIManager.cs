/*
 * Ends the ready phase after a short delay, and lets a win, a loss and a forced loss pass without
 * effect.
 */
namespace Zorpa;

/// <summary>A preview tells nothing around its board.</summary>
public class SkillPreviewGameUIManager : GameUIManager
{
    private const float StartTime = 0.3f;

    public override void OnReadyToStart() => EndCycleWithDelay(StartTime);

    public override void OnGameWin() { }

    public override void OnGameLose() { }

    public override void OnGameForceLose() { }
}
