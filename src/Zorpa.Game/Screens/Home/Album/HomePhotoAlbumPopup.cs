namespace Zorpa;

/// <summary>The photos that the visitors have taken, set by set, and each one large.</summary>
[Bundleable("Home_Album")]
public sealed partial class HomePhotoAlbumPopup : BasePopup
{
    [Authored] private PhotoAlbumScrollView _scrollList = null!;
    [Authored] private PhotoAlbumDetailView _photoDetailView = null!;
    [Authored] private SceneObject _albumTitleObj = null!;
    [Authored] private SceneObject _themeInfo = null!;
    [Authored] private Button _prev = null!;

    private IReadOnlyList<PhotoAlbumSectionData> _sections = [];

    /// <summary>The player has one, and isn't looking at any in large.</summary>
    public bool HasPhotoInList => !IsDetail && FirstPhoto is not null;

    private bool IsDetail => _photoDetailView.Object.IsActive;

    private PhotoGridData? FirstPhoto => _sections.SelectMany(section => section.Photos).FirstOrDefault(photo => photo.IsHave);

    /// <summary>From a photo back to all of them, and only from there out of the album.</summary>
    public override void OnClickClose()
    {
        if (IsDetail)
        {
            OnClickPrev();
            return;
        }
        if (ListStorage.GetNewPhotoCount() == 0) UIManager.GetUI<HomeBtnMenu>()?.HideAlbumNewMark();
        base.OnClickClose();
        UIManager.ShowUI<HomeTopBar>();
    }

    public void OnClickPrev()
    {
        SoundManager.PlayButtonCancelDefault();
        ShowDetail(false);
        _scrollList.UpdateAllItems();
    }

    /// <summary>The player can go on from there through what else there is of the set.</summary>
    public void OnPhotoClick(PhotoGridData photo)
    {
        SoundManager.PlayButtonGlobalDefault();
        ShowDetail(true);
        var pages = _sections.First(section => section.Photos.Contains(photo)).Photos.Where(other => other.IsHave).ToList();
        _photoDetailView.UpdatePhotoData(pages, pages.IndexOf(photo));
    }

    /// <summary>The first photo that the player has.</summary>
    public void SelectExistPhoto()
    {
        if (FirstPhoto is { } first) OnPhotoClick(first);
    }

    /// <summary>The same one in the list, while it is near the part that is seen.</summary>
    public SceneObject? GetExistPhoto() =>
        _scrollList.Object.FindAll<PhotoAlbumGridViewItem>().Find(photo => photo.Data == FirstPhoto)?.Object;

    /// <summary>Brings it there at once, out of a folded set, too.</summary>
    public void ScrollToExistPhoto()
    {
        if (FirstPhoto is not { } first) return;
        var section = _sections.TakeWhile(section => !section.Photos.Contains(first)).Count();
        var row = _sections[section].Photos.TakeWhile(photo => photo != first).Count();
        _scrollList.ExpandSection(section, true);
        _scrollList.ScrollToItem(section, row, isTop: false, isImmediately: true);
    }

    protected override void OnInit() => _prev.Clicked += OnClickPrev;

    protected override void OnShow()
    {
        UIManager.CloseUI<HomeTopBar>();
        _sections = [.. OpenSets().Select(MakeSection)];
        _scrollList.ShowSections(_sections);
        ShowDetail(false);
        GoToScrollNewPhotoAndOpen();
        Home.SuddenlyTutorial?.CheckAndStartTutorialOnAlbumEntrance();
    }

    private static IEnumerable<PhotoSetData> OpenSets() =>
        MasterData.GetPhotoSetsFromMaxStageNo(StageManager.GetNextMainStageNo()).OrderBy(set => set.StageNoMin);

    private static PhotoAlbumSectionData MakeSection(PhotoSetData set)
    {
        var player = AppDirector.Player!;
        var photos = MasterData.GetPhotosFromSetNo(set.No).OrderBy(photo => photo.Order)
            .Select(photo => new PhotoGridData(photo, player.Inventory.HasPhoto(photo.Id)));
        return new PhotoAlbumSectionData(set, [.. photos]) { IsSectionExpanded = !player.RewardPhotoSetList.Contains(set.No) };
    }

    private void ShowDetail(bool isDetail)
    {
        _photoDetailView.Object.IsActive = _prev.Object.IsActive = isDetail;
        _closeButton!.Object.IsActive = _albumTitleObj.IsActive = _themeInfo.IsActive = _scrollList.Object.IsActive = !isDetail;
    }

    /// <summary>Shows the first new photo, or else the newest of the sets that have opened since the last visit.</summary>
    private void GoToScrollNewPhotoAndOpen()
    {
        if (_sections.Count <= 1) return;
        if (ListStorage.GetNewPhotoCount() > 0)
        {
            ScrollToNewPhoto();
            return;
        }
        var newest = -1;
        for (var section = 0; section < _sections.Count; section++)
        {
            if (ListStorage.IsThemeShowed(_sections[section].SetData.No)) continue;
            ListStorage.SetThemeShowed(_sections[section].SetData.No);
            newest = section;
        }
        if (newest < 0) return;
        _scrollList.ExpandSection(newest, false);
        _scrollList.ScrollToItem(newest, 0, isTop: false, isImmediately: true);
        _scrollList.PlayNewSetEffect(newest);
    }

    private void ScrollToNewPhoto()
    {
        for (var section = 0; section < _sections.Count; section++)
            for (var row = 0; row < _sections[section].AllPhotoCount; row++)
            {
                if (!ListStorage.IsNewPhoto(_sections[section].Photos[row].PhotoData.Id)) continue;
                _scrollList.ScrollToItem(section, row, isTop: false);
                return;
            }
    }
}
