namespace Zorpa;

/// <summary>Shows the towers with their beams.</summary>
public sealed class Pos3AndElectricTowerEmphasisTutorialComponent : Pos3EmphasisTutorialComponent
{
    protected override void Raise() => ElectricTowers.Raise();

    protected override void Restore() => ElectricTowers.Restore();
}
