namespace Zorpa;

/// <summary>Shows the way of whoever walks over the board.</summary>
public sealed class Pos3AndPackManPathEmphasisTutorialComponent : Pos3EmphasisTutorialComponent
{
    protected override void Raise()
    {
        (Game.Stage as PackManStageManager)?.PutUpLayerPath();
        base.Raise();
    }

    protected override void Restore()
    {
        (Game.Stage as PackManStageManager)?.RestoreLayerPath();
        base.Restore();
    }
}
