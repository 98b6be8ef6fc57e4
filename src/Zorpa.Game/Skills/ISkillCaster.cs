namespace Zorpa;

/// <summary>Who acts on the board with a skill of its own.</summary>
public interface ISkillCaster
{
    SkillCasterType GetCasterType();

    void DoAfterPop(BubblePopInfo info);
}
