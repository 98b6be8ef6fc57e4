namespace Zorpa;

/// <summary>The picture of a town, with its zones.</summary>
public sealed class TownActor : MyTownActor
{
    /// <summary>The ground, and what belongs to no zone.</summary>
    [Authored] public SceneObject BaseRendererParent { get; private set; } = null!;

    /// <summary>One for each zone, and called like it.</summary>
    [Authored] private List<SceneObject> _zoneHolders = [];

    private readonly List<ZoneActor> _zoneActors = [];

    public override void Init()
    {
        base.Init();
        foreach (var holder in _zoneHolders)
        {
            if (HomeTownManager.Instance.CreateZoneActor(holder.Name, holder) is not { } zone) continue;
            zone.Init();
            _zoneActors.Add(zone);
        }
    }
}
