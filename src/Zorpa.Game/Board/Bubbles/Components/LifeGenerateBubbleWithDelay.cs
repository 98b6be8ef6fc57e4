namespace Zorpa;

/// <summary>For what skills strike: the new bubbles set out when the blow is seen, and nothing flows before they have landed.</summary>
public sealed class LifeGenerateBubbleWithDelay : LifeGenerator
{
    protected override void Hold(MainGameManager cycle, object generation) => cycle.RegisterWaitingSkillArrange(generation);

    protected override void Release(MainGameManager cycle, object generation) => cycle.ReleaseSkillArrange(generation);
}
