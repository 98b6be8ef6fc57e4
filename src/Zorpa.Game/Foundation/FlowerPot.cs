namespace Zorpa;

/// <summary>Made of several pictures, which a tutorial raises and lowers together, hidden ones too.</summary>
public sealed class FlowerPot : BaseAnimatingSprite
{
    public override void PullUpToHigherLayer() => ChangeLayers(GetHigherLayerName);

    public override void RestoreHigherOrder() => ChangeLayers(GetNormalLayerName);

    private void ChangeLayers(Func<string, string> change)
    {
        foreach (var picture in Object.FindAll<Image>(withInactive: true)) ChangeLayer(picture, change);
    }
}
