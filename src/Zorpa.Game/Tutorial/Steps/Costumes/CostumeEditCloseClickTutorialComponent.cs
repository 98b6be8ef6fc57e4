namespace Zorpa;

/// <summary>A last look at what the visitor wears. With the touch the wardrobe closes.</summary>
public sealed class CostumeEditCloseClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeCostumeEditList>("Current");

    protected override void Press() => UIManager.GetUI<HomeCostumeEditList>()?.OnClickClose();
}
