namespace Zorpa;

/// <summary>The same in popups that show how far the goals have come.</summary>
public sealed class ContinueMissionHolder
{
    [Authored] public SceneObject MissionRootHolder { get; set; } = null!;
    [Authored] public ContinueMission[] Missions { get; set; } = [];
}
