namespace Zorpa;

/// <summary>A skill as content puts it together: what it takes to cast it, what it does, and how it ends.</summary>
public sealed partial class SkillMaterial : Component
{
    [Authored] public SkillInvokeType SkillType { get; set; }

    [Authored] public List<BaseSkillConditionComponent> Conditions { get; set; } = [];

    [Authored] public List<BaseSkillActionComponent> Actions { get; set; } = [];

    /// <summary>They act when the skill is over. Nothing pops or flows after them.</summary>
    [Authored] public List<BaseSkillActionComponent> Ends { get; set; } = [];

    public List<BaseSkillComponent> Parts => [.. Conditions, .. Actions, .. Ends];

    /// <summary>A skill is cast once in a stage.</summary>
    public bool IsUsed { get; private set; }

    public bool CheckConditions(ISkillCaster caster) => !IsUsed
        && Conditions.TrueForAll(condition => condition.CheckCondition(caster))
        && Actions.TrueForAll(action => action.CheckActionCondition(caster));

    public bool IsActiveUsable(ISkillCaster caster) => SkillType == SkillInvokeType.ACTIVE && CheckConditions(caster);

    public bool IsPassiveUsable(ISkillCaster caster) => SkillType == SkillInvokeType.PASSIVE && CheckConditions(caster);

    public bool IsStartPassiveUsable(ISkillCaster caster) => SkillType == SkillInvokeType.PASSIVE_GAMESTART && CheckConditions(caster);

    public void StartActiveSkill(ISkillCaster caster) => StartPassiveSkill(SkillInvokeType.ACTIVE, caster);

    public void StartPassiveSkill(SkillInvokeType type, ISkillCaster caster)
    {
        if (type == SkillType) InvokeSkill(caster);
    }

    /// <summary>A preview shows it as often as it likes.</summary>
    public void InvokeSkill(ISkillCaster caster)
    {
        if (Game.Instance is SkillPreviewGame)
        {
            caster.StartSkill();
            return;
        }
        if (!CheckConditions(caster)) return;
        IsUsed = true;
        caster.StartSkill();
        // A stage that breaks off here has used it all the same.
        StageManager.SaveEndRequest();
    }

    /// <summary>It could do nothing useful now.</summary>
    public bool IsException(ISkillCaster caster) => Actions.Exists(action => action.IsException(caster));

    /// <summary>A value of the first part that has one of that name, as texts show it.</summary>
    public string GetDescriptionKey(ISkillCaster caster, string name) =>
        ((IEnumerable<BaseSkillComponent>)[.. Conditions, .. Actions]).FirstOrDefault(part => part.ExistDescriptionKey(name))
            ?.GetDescriptionKey(caster, name) ?? "";

    public string GetConditionKey(ISkillCaster caster) => Conditions[0].GetConditionKey(caster);
}
