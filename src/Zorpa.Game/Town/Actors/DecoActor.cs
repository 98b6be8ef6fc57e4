using System.Collections;

namespace Zorpa;

/// <summary>Something that the player has placed in the town.</summary>
public class DecoActor : MyTownActor
{
    public string? SpotType => MasterData.GetSpot(MasterData.GetDeco(Id)?.Spot_Id ?? "")?.SpotType;

    /// <summary>Its visitors ask for nothing here any more.</summary>
    public bool IsClosed => false;

    /// <summary>Comes new into the town.</summary>
    public virtual IEnumerator Discover()
    {
        yield break;
    }

    public void CollectDecoBalloon() { }

    public void OnDragExitDecoMission() { }
}
