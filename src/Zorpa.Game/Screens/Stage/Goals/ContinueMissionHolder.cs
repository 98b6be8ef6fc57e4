namespace Zorpa;

/// <summary>The goals of the running stage as a popup shows them, with how far they have come.</summary>
public sealed record ContinueMissionHolder(SceneObject MissionRootHolder, ContinueMission[] Missions)
{
    /// <summary>What all goals together still want.</summary>
    public int RemainCount => Missions.Sum(mission => mission.ClearChecker?.GetRemainCount() ?? 0);
}
