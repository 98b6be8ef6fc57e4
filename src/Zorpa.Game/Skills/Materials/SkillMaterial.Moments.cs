/*
 * Passes each moment on to the lists of parts that have a use for it, part by part in list order.
 * DoGameStart has to come before the others, as it gives conditions and actions their parent and
 * clears the mark of an earlier cast. DoStartSkill blocks the refill and DoEndSkill restores it,
 * so each start needs its end.
 */
namespace Zorpa;

// What happens in the game and with the skill, handed on to the parts whom it concerns.
public sealed partial class SkillMaterial
{
    public void DoGameStart(ISkillCaster caster)
    {
        Conditions.ForEach(part => part.Initialize(caster, this));
        Actions.ForEach(part => part.Initialize(caster, this));
        // CheckConditions refuses as long as this is set, so without the reset the skill could not
        // be cast in the new game.
        IsUsed = false;
    }

    public void DoReady(ISkillCaster caster) => Actions.ForEach(part => part.DoReady(caster));

    public void OnWaitForFireIgnorePhase(ISkillCaster caster) => Actions.ForEach(part => part.OnWaitForFireIgnorePhase(caster));

    public void DoFire(ISkillCaster caster)
    {
        // Shots are counted here: TurnCondition goes up by one, LeftTurnCondition down by one.
        Conditions.ForEach(part => part.DoFire(caster));
        Actions.ForEach(part => part.DoFire(caster));
    }

    public void DoArriveBubble(ISkillCaster caster) => Actions.ForEach(part => part.DoArriveBubble(caster));

    public void DoAfterPop(ISkillCaster caster, BubblePopInfo info)
    {
        Conditions.ForEach(part => part.DoAfterPop(caster, info));
        Actions.ForEach(part => part.DoAfterPop(caster, info));
    }

    public void DoPostPop(ISkillCaster caster) => Conditions.ForEach(part => part.DoPostPop(caster));

    public void DoReadyToNextTurn(ISkillCaster caster)
    {
        Actions.ForEach(part => part.DoReadyToNextTurn(caster));
        Ends.ForEach(part => part.DoReadyToNextTurn(caster));
    }

    /// <summary>The refill helps nobody while a skill is at work.</summary>
    public void DoStartSkill(ISkillCaster caster)
    {
        // Counts start over with the cast: TurnCondition returns to 0, LeftTurnCondition takes the
        // ball count of the stage.
        Conditions.ForEach(part => part.DoStartSkill(caster));
        Actions.ForEach(part => part.DoStartSkill(caster));
        Game.BlockPopBalanceInfo();
    }

    public void DoReadyForSkill(ISkillCaster caster) => Actions.ForEach(part => part.DoReadyForSkill(caster));

    public void DoUseSkill(ISkillCaster caster, params object?[] args) => Actions.ForEach(part => part.DoAction(caster, args));

    public void DoPostPopSkill(ISkillCaster caster) => Conditions.ForEach(part => part.DoPostPopSkill(caster));

    public void DoEndSkill(ISkillCaster caster)
    {
        try
        {
            // Ends do their work through DoAction, as actions do in DoUseSkill, but without
            // arguments and before the other parts hear that the skill is over.
            Ends.ForEach(part => part.DoAction(caster));
            Actions.ForEach(part => part.DoEndSkill(caster));
            Conditions.ForEach(part => part.DoEndSkill(caster));
        }
        finally
        {
            // Runs even if a part throws; otherwise the block from DoStartSkill would outlast the
            // skill.
            Game.RestorePopBalanceInfo();
        }
    }

    public void DoStartSkillMotion(ISkillCaster caster) => Actions.ForEach(part => part.OnStartSkillMotion(caster));

    public void DoEndSkillMotion(ISkillCaster caster) => Actions.ForEach(part => part.OnEndSkillMotion(caster));

    public void DoGameContinue(ISkillCaster caster) => Actions.ForEach(part => part.OnGameContinue(caster));

    public void DoGamePause(ISkillCaster caster) => Actions.ForEach(part => part.OnGamePause(caster));

    public void DoGameResume(ISkillCaster caster) => Actions.ForEach(part => part.OnGameResume(caster));

    /// <summary>
    /// Parts is built anew for each call, with conditions first, then actions, then ends.
    /// </summary>
    public void OnPhaseStart(ISkillCaster caster, params object?[] args) => Parts.ForEach(part => part.OnPhaseStart(caster, args));

    public void OnPhaseEnd(ISkillCaster caster) => Parts.ForEach(part => part.OnPhaseEnd(caster));
}
