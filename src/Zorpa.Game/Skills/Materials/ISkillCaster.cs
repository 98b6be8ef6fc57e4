namespace Zorpa;

/// <summary>Who acts on the board with a skill: the player's visitor, or an item.</summary>
public interface ISkillCaster
{
    void StartSkill();

    /// <summary>Something popped in the course of a turn.</summary>
    void DoAfterPop(BubblePopInfo info);

    SkillCasterType GetCasterType();

    string GetId();

    /// <summary>The level by which its values are read. An item has none: 0.</summary>
    int GetLevel();

    /// <summary>The colour of its own bubble, if it has one.</summary>
    BubbleID? GetBubbleHash();

    float GetGaugePoint();

    /// <summary>The present phase of its skill ends after so many seconds.</summary>
    void StartTimePhase(float seconds, SkillPhaseType type);

    /// <summary>Goes on to the next of its skills.</summary>
    void GoNextPhase(params object?[] args);

    /// <summary>Chooses one of the bombs on the board.</summary>
    void SelectBomb(BaseSkillComponent.BombTypes type);

    Bubble? GetSelectedBomb();

    /// <summary>The skill has just marked cells, which its show goes along with.</summary>
    void OnSelectCell();
}
