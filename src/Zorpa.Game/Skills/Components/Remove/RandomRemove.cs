namespace Zorpa;

/// <summary>Removes some bubbles from anywhere.</summary>
public sealed class RandomRemove : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int MinRemove;

    /// <summary>One less is the most that it removes.</summary>
    [SkillKeyProperty] public int MaxRemove;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var count = RandomHelper.Random(GetIntKey(caster, nameof(MinRemove)), GetIntKey(caster, nameof(MaxRemove)));
        PlayRemove(caster, Game.Grid.GetCellList().Where(IsValidCell).Draw(count));
    }
}
