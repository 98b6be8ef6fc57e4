namespace Zorpa;

/// <summary>The part of a tower's beam that lies over one cell.</summary>
public class ElectronicTowerEffect : BaseAnimatingSprite
{
    public override void SetSort(string layerName) => SetSortOfAll(layerName);
}
