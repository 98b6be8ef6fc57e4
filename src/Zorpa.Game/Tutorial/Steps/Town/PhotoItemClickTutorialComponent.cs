namespace Zorpa;

/// <summary>The first photo that the player has, in large.</summary>
public sealed class PhotoItemClickTutorialComponent : ScreenClickTutorialComponent
{
    public override bool IsPossible => UIManager.GetUI<HomePhotoAlbumPopup>() is { IsActive: true, HasPhotoInList: true };

    protected override SceneObject? Target => UIManager.GetUI<HomePhotoAlbumPopup>()?.GetExistPhoto();

    /// <summary>The album may have opened at what is new, or the player has leafed on.</summary>
    public override void Init(TutorialView? view)
    {
        UIManager.GetUI<HomePhotoAlbumPopup>()?.ScrollToExistPhoto();
        base.Init(view);
    }

    protected override void Press() => UIManager.GetUI<HomePhotoAlbumPopup>()?.SelectExistPhoto();
}
