namespace Zorpa;

/// <summary>Whose skill is charged by pops.</summary>
public interface ISkillCaster
{
    void DoAfterPop(BubblePopInfo info);
}
