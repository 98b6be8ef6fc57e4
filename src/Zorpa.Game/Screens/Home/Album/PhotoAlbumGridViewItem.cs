namespace Zorpa;

/// <summary>A photo in the frame of its grade, or an empty place. A touch shows the photo large.</summary>
public sealed class PhotoAlbumGridViewItem : ScrollListItem<PhotoGridData>
{
    [Authored] private SceneObject _defaultObject = null!;

    /// <summary>One for each grade, and the picture in each.</summary>
    [Authored] private List<SceneObject> _frames = [];
    [Authored] private List<Image> _photoImages = [];

    [Authored] private SceneObject _newObj = null!;
    [Authored] private SceneObject _btnDetail = null!;

    public override void UpdateItem()
    {
        var photo = Data.PhotoData;
        _defaultObject.IsActive = !Data.IsHave;
        _btnDetail.IsActive = Data.IsHave;
        _newObj.IsActive = Data.IsHave && ListStorage.IsNewPhoto(photo.Id);
        for (var grade = 0; grade < _frames.Count; grade++) _frames[grade].IsActive = Data.IsHave && grade == photo.Grade;
        if (Data.IsHave && photo.Grade < _photoImages.Count) _photoImages[photo.Grade].Sprite = QuentaResources.PhotoThumbnail(photo.Id);
    }

    protected override void OnClick() => UIManager.GetUI<HomePhotoAlbumPopup>()?.OnPhotoClick(Data);
}
