namespace Zorpa;

/// <summary>What a skill does. Most act when it is used; some at another moment of the turn, or of the skill.</summary>
public abstract class BaseSkillActionComponent : BaseSkillComponent
{
    public static bool ExistUpgradableBomb() => Game.Grid.GetSpecialBombs().Exists(bomb => bomb.BubbleType.IsUpgradable());

    public static bool ExistSpecialBomb() => Game.Grid.GetSpecialBombs().Count > 0;

    /// <summary>A number between two values of the skill, both included.</summary>
    protected int DrawCount(ISkillCaster caster, string minKey, string maxKey) =>
        RandomHelper.Random(GetIntKey(caster, minKey), GetIntKey(caster, maxKey) + 1);

    /// <summary>As many of the cells by chance, if there are so many.</summary>
    protected List<Cell> DrawCells(ISkillCaster caster, IEnumerable<Cell> candidates, string minKey, string maxKey) =>
        candidates.Draw(DrawCount(caster, minKey, maxKey));

    public virtual void DoStartSkill(ISkillCaster caster) { }

    /// <summary>The skill is used. Items pass what the player chose for it.</summary>
    public virtual void DoAction(ISkillCaster caster, params object?[] args) { }

    public virtual void DoAfterPop(ISkillCaster caster, BubblePopInfo info) { }

    public virtual void DoReady(ISkillCaster caster) { }

    public virtual void DoFire(ISkillCaster caster) { }

    public virtual void DoArriveBubble(ISkillCaster caster) { }

    public virtual void DoReadyToNextTurn(ISkillCaster caster) { }

    public virtual void DoReadyForSkill(ISkillCaster caster) { }

    public virtual void DoEndSkill(ISkillCaster caster) { }

    /// <summary>A shot is awaited, whichever of the caster's skills is its turn.</summary>
    public virtual void OnWaitForFireIgnorePhase(ISkillCaster caster) { }

    public virtual void OnGameContinue(ISkillCaster caster) { }

    public virtual void OnStartSkillMotion(ISkillCaster caster) { }

    public virtual void OnEndSkillMotion(ISkillCaster caster) { }

    public virtual void OnGamePause(ISkillCaster caster) { }

    public virtual void OnGameResume(ISkillCaster caster) { }

    /// <summary>It has what it needs to be offered.</summary>
    public virtual bool CheckActionCondition(ISkillCaster caster) => true;

    /// <summary>It could do nothing useful now, which locks the skill. Whatever a skill is cast for says when that is.</summary>
    public virtual bool IsException(ISkillCaster caster) => true;
}
