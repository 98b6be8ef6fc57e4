namespace Zorpa;

/// <summary>What makes a skill begin.</summary>
public enum SkillInvokeType
{
    /// <summary>The player does.</summary>
    ACTIVE,

    /// <summary>Nothing in a stage.</summary>
    PASSIVE,

    /// <summary>The start of the game.</summary>
    PASSIVE_GAMESTART,

    /// <summary>The skill before it, which leads on to this one.</summary>
    PHASE,
}
