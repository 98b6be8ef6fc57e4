/*
 * Targets the Album object of HomeBtnMenu; the press opens HomePhotoAlbumPopup through UIManager.
 */
namespace Zorpa;

/// <summary>To the album.</summary>
public sealed class AlbumBtnClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target => On<HomeBtnMenu>("Album");

    protected override void Press() => UIManager.ShowUI<HomePhotoAlbumPopup>();
}
