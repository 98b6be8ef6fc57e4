namespace Zorpa;

/// <summary>The same in popups that show how far the goals have come.</summary>
public sealed class ContinueMissionHolder
{
    [Authored] public SceneObject MissionRootHolder { get; set; } = null!;
    [Authored] public ContinueMission[] Missions { get; set; } = [];

    /// <summary>What all goals together still want.</summary>
    public int RemainCount => Missions.Sum(mission => mission.ClearChecker?.GetRemainCount() ?? 0);

    /// <summary>Takes over how far the stage has come since.</summary>
    public void Renew()
    {
        foreach (var mission in Missions) mission.Renew();
    }
}
