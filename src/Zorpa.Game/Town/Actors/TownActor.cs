/*
 * Builds the zones of a town from their holders and passes changes of light on to them. Init has
 * to run first, as it fills the list that the highlight methods go through; each of them lights
 * the ground, then lets the zones light their spots.
 */
namespace Zorpa;

/// <summary>The picture of a town, with its zones.</summary>
public sealed class TownActor : MyTownActor, IHighlight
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
            // A holder for which no zone can be made is left out, and gets no light later.
            if (HomeTownManager.Instance.CreateZoneActor(holder.Name, holder) is not { } zone) continue;
            zone.Init();
            _zoneActors.Add(zone);
        }
    }

    public void HighlightOn(string targetId)
    {
        ShowGround(Daylight.Full);
        foreach (var zone in _zoneActors) zone.HighlightOn(targetId);
    }

    public void HighlightOff()
    {
        ShowGround(Daylight.DarkGround);
        foreach (var zone in _zoneActors) zone.HighlightOff();
    }

    /// <summary>
    /// The ground turns bright under sleeping zones too; only their spots stay dark, because
    /// ZoneActor.HighlightEnd falls back to HighlightOff.
    /// </summary>
    public void HighlightEnd()
    {
        ShowGround(Daylight.Full);
        foreach (var zone in _zoneActors) zone.HighlightEnd();
    }

    private void ShowGround(float light)
    {
        Daylight.Shine(BaseRendererParent, light);
        foreach (var zone in _zoneActors) zone.ShowGround(light);
    }
}
