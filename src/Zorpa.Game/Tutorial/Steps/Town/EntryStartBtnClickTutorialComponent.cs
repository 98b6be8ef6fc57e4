/*
 * Leads the player to press Start in HomeEntryPopup, with the inherited click.
 */
namespace Zorpa;

/// <summary>Begins the stage.</summary>
public sealed class EntryStartBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeEntryPopup>("Start");
}
