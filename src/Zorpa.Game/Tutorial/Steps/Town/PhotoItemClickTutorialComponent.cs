namespace Zorpa;

/// <summary>The first photo that the player has, in large.</summary>
public sealed class PhotoItemClickTutorialComponent : ScreenClickTutorialComponent
{
    protected override SceneObject? Target =>
        UIManager.GetUI<HomePhotoAlbumPopup>()?.Object.FindAll<PhotoAlbumGridViewItem>().Find(photo => photo.Data.IsHave)?.Object;

    protected override void Press() => UIManager.GetUI<HomePhotoAlbumPopup>()?.SelectExistPhoto();
}
