namespace Zorpa;

/// <summary>Ice over a friend. Whoever is set free may match at once, so its cell is searched again.</summary>
public class IceBubble : Bubble
{
    public override void DoPop(float delayTime)
    {
        if (ParentCell is { } cell) Game.Grid.ChangedCellList.Add(cell);
        base.DoPop(delayTime);
    }
}
