namespace Zorpa;

/// <summary>The same on a board with towers, which are seen with their beams.</summary>
public sealed class Pos3AndElectricTowerSelectionTutorialComponent : Pos3TouchTutorialComponent
{
    protected override void Raise()
    {
        base.Raise();
        ElectricTowers.Raise();
    }

    protected override void Restore()
    {
        ElectricTowers.Restore();
        base.Restore();
    }
}
