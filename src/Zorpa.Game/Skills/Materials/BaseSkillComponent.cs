using System.Globalization;
using System.Reflection;

namespace Zorpa;

/// <summary>
/// A part of a skill: what allows it, what it does, or how it ends. Content says what it is made of. How much it does grows
/// with the level of whoever casts it.
/// </summary>
public abstract partial class BaseSkillComponent
{
    [Authored("keys")] public SkillKeyList SkillKeys { get; set; } = [];

    public SkillMaterial? Parent { get; private set; }

    /// <summary>The skill before has led on to this one.</summary>
    public virtual void OnPhaseStart(ISkillCaster caster, params object?[] args) { }

    public virtual void OnPhaseEnd(ISkillCaster caster) { }

    public virtual void Initialize(ISkillCaster caster, SkillMaterial parent) => Parent = parent;

    protected int GetIntKey(ISkillCaster caster, string name) => Find(name)?.GetIntKey(IndexOf(caster)) ?? 0;

    protected float GetFloatKey(ISkillCaster caster, string name) => Find(name)?.GetFloatKey(IndexOf(caster)) ?? 0;

    protected string GetStringKey(ISkillCaster caster, string name) => Find(name)?.GetStringKey(IndexOf(caster)) ?? "";

    protected BubbleType GetBubbleTypeKey(ISkillCaster caster, string name) => Find(name)?.GetBubbleTypeKey(IndexOf(caster)) ?? BubbleType.Normal;

    public bool ExistDescriptionKey(string name) => Find(name) is not null;

    /// <summary>A value as texts show it.</summary>
    public string GetDescriptionKey(ISkillCaster caster, string name) => Find(name)?.Type switch
    {
        SkillKeyType.Int => $"{GetIntKey(caster, name)}",
        SkillKeyType.Float => GetFloatKey(caster, name).ToString("G7", CultureInfo.InvariantCulture),
        SkillKeyType.String => GetStringKey(caster, name),
        SkillKeyType.BubbleType => $"{GetBubbleTypeKey(caster, name)}",
        _ => "",
    };

    /// <summary>The values that it reads, as its code declares them.</summary>
    public List<SkillKeyData> GetKeyData() =>
    [
        .. GetType().GetFields().Where(field => field.IsDefined(typeof(SkillKeyPropertyAttribute)))
            .Select(field => new SkillKeyData(field.Name, field.FieldType)),
    ];

    /// <summary>For whoever writes skills: keeps the values that are still read, and makes room for new ones.</summary>
    public void AddSkillKey() => SkillKeys = [.. GetKeyData().Select(data => GetSkillKey(data) ?? new SkillKey(data.Type, data.Name))];

    public bool IsExist(SkillKeyData data) => GetSkillKey(data) is not null;

    public SkillKey? GetSkillKey(SkillKeyData data) => SkillKeys.Find(key => key.Name == data.Name && key.Type == data.Type);

    public void RenewLevel(int level) => SkillKeys.ForEach(key => key.RenewLevel(level));

    private SkillKey? Find(string name) => SkillKeys.Find(key => key.Name == name);

    private static int IndexOf(ISkillCaster caster) => Math.Max(0, caster.GetLevel() - 1);
}
