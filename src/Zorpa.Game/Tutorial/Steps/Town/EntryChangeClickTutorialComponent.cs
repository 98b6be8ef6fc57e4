namespace Zorpa;

/// <summary>To another visitor, before a stage.</summary>
public sealed class EntryChangeClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeEntryPopup>("Change");
}
