namespace Zorpa;

/// <summary>The visitor who plays the stage, with its skill.</summary>
[Later("its skill and its gestures")]
public class InGameCharacter : BaseActor
{
    public SkillPhaseType GetCurrentPhaseType() => SkillPhaseType.None;
}
