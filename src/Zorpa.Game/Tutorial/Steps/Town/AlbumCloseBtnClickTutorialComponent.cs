/*
 * Targets the Close object of HomePhotoAlbumPopup with the inherited press.
 */
namespace Zorpa;

/// <summary>Out of the album.</summary>
public sealed class AlbumCloseBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomePhotoAlbumPopup>("Close");
}
