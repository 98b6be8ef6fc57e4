/*
 * Fills the large view from a list of photos and an index into it. UpdatePhotoData keeps both,
 * sets frame, picture, title and arrows, and starts the story routine; the arrows call it again
 * with the index one lower or higher. The story routine hides the share button and shows it only
 * after the last letter. Sharing writes the sprite on view to a file and then passes on the path
 * of that file.
 */
using System.Collections;

namespace Zorpa;

/// <summary>One photo of the album, large, with its story. Arrows lead to its neighbours.</summary>
public sealed class PhotoAlbumDetailView : BaseSceneObject
{
    private const string APPEAR_ANIMATION = "Appear";
    private const string AlbumName = "XembiShare", FileName = "xembi_snsupload.png";
    private const float StoryDelay = 0.3f;

    /// <summary>One for each grade.</summary>
    [Authored] private List<SceneObject> _frames = [];

    [Authored] private SceneObject _rareTitleObj = null!;
    [Authored] private SceneObject _superRareTitleObj = null!;
    [Authored] private Image _photoImage = null!;
    [Authored] private Text _titleText = null!;
    [Authored] private Area _titleTextBg = null!;
    [Authored] private Text _descText = null!;

    /// <summary>Unseen, it makes the room that the whole story needs.</summary>
    [Authored] private Text _descHolderText = null!;

    [Authored] private Button _left = null!;
    [Authored] private Button _right = null!;
    [Authored] private Button _share = null!;

    private IReadOnlyList<PhotoGridData> _photos = [];
    private int _page;
    private Routine? _story;

    /// <param name="photos">Those that can be leafed through.</param>
    public void UpdatePhotoData(IReadOnlyList<PhotoGridData> photos, int page)
    {
        (_photos, _page) = (photos, page);
        var photo = photos[page].PhotoData;
        PlayAnimation(APPEAR_ANIMATION);
        // The grade is an index into the frames, so at most one of them is on.
        for (var grade = 0; grade < _frames.Count; grade++) _frames[grade].IsActive = grade == photo.Grade;
        _rareTitleObj.IsActive = photo.Grade == PhotoListData.RARE_GRADE;
        _superRareTitleObj.IsActive = photo.Grade == PhotoListData.SUPER_RARE_GRADE;
        _photoImage.Sprite = QuentaResources.PhotoThumbnail(photo.Id);
        PhotoCaption.ShowTitle(_titleText, _titleTextBg, photo.Id);
        // The hidden arrows keep the index in range, for nothing else here checks it. Of three
        // photos, page 0 offers only the right arrow and page 2 only the left one.
        _left.Object.IsActive = page > 0;
        _right.Object.IsActive = page < photos.Count - 1;
        // Two stories at once would write into the same text, and the older one would bring back
        // the share button too early.
        _story?.Stop();
        _story = Run(TellStory(photo.Id));
        ListStorage.RemoveNewPhoto(photo.Id);
    }

    /// <summary>Puts the photo among the player's pictures, always in the same place, and hands it on from there.</summary>
    public void OnClickShare()
    {
        SoundManager.PlayButtonGlobalDefault();
        var file = Path.Combine(Host.Settings.PicturesFolder, AlbumName, FileName);
        try
        {
            _photoImage.Sprite!.ToPicture().Save(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning("The photo isn't saved", error.Message);
            Dialogue.Show<BaseDialogue>(Dialogue.Message("#ui_photo_unsaved"));
            // Without a file there is nothing to hand on, so the message that it was saved must
            // not follow either.
            return;
        }
        Sharing.Share(Localizator.ToLocalString("#share_aos"), file, this);
        UIManager.ShowUI<HomeUIMessage>()?.SetText("#ui_photo_saved");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // List and page are read at the moment of the click, so it is enough to connect the arrows
        // once.
        _left.Clicked += () => UpdatePhotoData(_photos, _page - 1);
        _right.Clicked += () => UpdatePhotoData(_photos, _page + 1);
        _share.Clicked += OnClickShare;
    }

    /// <summary>Whoever wants to share it has read it.</summary>
    private IEnumerator TellStory(string photoId)
    {
        _share.Object.IsActive = false;
        // Otherwise the story of the photo before would stay in view during the delay.
        _descText.Value = _descHolderText.Value = "";
        yield return Util.WaitForSeconds(StoryDelay);
        _descHolderText.Value = PhotoCaption.StoryOf(photoId);
        // The typing is stepped from inside this routine and not started as one of its own, so
        // stopping _story ends it too.
        for (var typing = PhotoCaption.Type(_descText, photoId); typing.MoveNext();) yield return typing.Current;
        _share.Object.IsActive = true;
    }
}
