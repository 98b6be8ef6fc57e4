namespace Zorpa;

/// <summary>A part of a skill that lasts for a while.</summary>
public interface ISkillTimer
{
    /// <summary>Whole seconds.</summary>
    int GetTime(ISkillCaster caster);
}
