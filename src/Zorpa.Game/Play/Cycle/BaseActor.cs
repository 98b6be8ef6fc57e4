/*
 * Gives an actor a ready answer to the phases, so a subclass overrides just those in which it has
 * work. Each default reports to Game.Cycle at once, through the End method of its own group: game,
 * skill or bonus. The cycle strikes the actor off that group's waiting list, and an empty list
 * lets the phase end.
 */
namespace Zorpa;

/// <summary>
/// An actor that holds no phase. Whoever overrides a phase reports its end itself, at once or later, and only once.
/// </summary>
public abstract class BaseActor : Component, IActor
{
    public virtual void OnReadyToStart() => EndMyCycle();
    public virtual void OnGameStart() => EndMyCycle();
    public virtual void OnReady() => EndMyCycle();
    public virtual void OnWaitForFire() => EndMyCycle();
    public virtual void OnFire() => EndMyCycle();
    public virtual void OnArriveBubble() => EndMyCycle();
    public virtual void OnPop() => EndMyCycle();
    public virtual void OnPostPop() => EndMyCycle();
    public virtual void OnArrangeBubble() => EndMyCycle();
    public virtual void OnCheckSkill() => EndMyCycle();
    public virtual void OnReadyToNextTurn() => EndMyCycle();
    public virtual void OnEndTurn() => EndMyCycle();
    public virtual void OnCheckClear() => EndMyCycle();
    public virtual void OnWaitForContinue() => EndMyCycle();
    public virtual void OnContinue() => EndMyCycle();

    /// <summary>
    /// An override here must report with EndSkillCycle; EndMyCycle would shorten the game's list
    /// and leave the skill's phase waiting.
    /// </summary>
    public virtual void OnReadyForSkill() => EndSkillCycle();
    public virtual void OnUseSkill() => EndSkillCycle();
    public virtual void OnPopSkill() => EndSkillCycle();
    public virtual void OnPostPopSkill() => EndSkillCycle();
    public virtual void OnArrangeAfterSkill() => EndSkillCycle();
    public virtual void OnEndSkill() => EndSkillCycle();

    public virtual void OnReadyForClear() => EndClearCycle();
    public virtual void OnClearCharacterSkill() => EndClearCycle();
    public virtual void OnClearSpecialBubbles() => EndClearCycle();
    public virtual void OnClearShootingBubbles() => EndClearCycle();
    public virtual void OnEndClear() => EndClearCycle();

    public void EndMyCycle() => Game.Cycle.EndCycle(this);

    /// <summary>
    /// The report counts for the phase that runs when the delay is over, so the actor must still be
    /// holding its own one then.
    /// </summary>
    public void EndCycleWithDelay(float seconds) => Util.DelayedAction(EndMyCycle, seconds);

    public void EndSkillCycle() => Game.Cycle.EndSkillCycle(this);

    public void EndClearCycle() => Game.Cycle.EndClearCycle(this);
}
