namespace Zorpa;

/// <summary>For what a skill does: they set out when its blow is seen, and its bubbles flow only after they have landed.</summary>
public sealed class LifeGenerateBubbleWithDelay : LifeGenerator
{
    protected override void Hold(MainGameManager cycle, object generation) => cycle.RegisterWaitingSkillArrange(generation);

    protected override void Release(MainGameManager cycle, object generation) => cycle.ReleaseSkillArrange(generation);
}
