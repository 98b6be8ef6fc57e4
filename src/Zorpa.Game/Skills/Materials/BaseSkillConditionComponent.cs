/*
 * Gives every condition the same set of moments to hear of, which do nothing unless overridden; a
 * condition counts in them and answers CheckCondition from its count.
 */
namespace Zorpa;

/// <summary>What has to happen before a skill can be cast.</summary>
public abstract class BaseSkillConditionComponent : BaseSkillComponent
{
    public virtual void DoAfterPop(ISkillCaster caster, BubblePopInfo info) { }

    public virtual void DoFire(ISkillCaster caster) { }

    public virtual void DoPostPop(ISkillCaster caster) { }

    public virtual void DoStartSkill(ISkillCaster caster) { }

    public virtual void DoPostPopSkill(ISkillCaster caster) { }

    public virtual void DoEndSkill(ISkillCaster caster) { }

    /// <summary>
    /// A condition that doesn't override this keeps its skill from being cast, as SkillMaterial
    /// needs all of them to hold.
    /// </summary>
    public virtual bool CheckCondition(ISkillCaster caster) => false;

    public virtual string GetConditionKey(ISkillCaster caster) => "#skill_condition";
}
