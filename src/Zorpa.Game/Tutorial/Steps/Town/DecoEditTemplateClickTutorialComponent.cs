/*
 * Leads the player to press Close in HomeDecoEdit, with the inherited click.
 */
namespace Zorpa;

/// <summary>Out of the editor.</summary>
public sealed class DecoEditTemplateClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeDecoEdit>("Close");
}
