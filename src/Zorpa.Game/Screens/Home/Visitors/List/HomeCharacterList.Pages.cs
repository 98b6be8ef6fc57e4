namespace Zorpa;

// The pages below the saucer, and what the player has seen of them.
public sealed partial class HomeCharacterList
{
    private const float SlenderScreen = 2;

    /// <summary>Slender as they are, they show less of it.</summary>
    private static readonly string[] ShortDevices = ["asus", "sm-g975", "sm-g970"];

    [Authored] private FocusItemHorizontalScroll _pagedScroll = null!;
    [Authored] private SceneObject _scrollContents = null!;
    [Authored] private Button _previousPage = null!;
    [Authored] private Button _nextPage = null!;
    [Authored] private PageDots _pageRoot = null!;

    /// <summary>New visitors whom the player has seen. A look at a skill in between doesn't end the visit.</summary>
    private readonly List<Character> _seenNews = [];

    private List<CharacterGroupIds> _groups = [];
    private int _slots;
    private int _step;

    /// <summary>How many visitors a page has room for.</summary>
    public static int CharacterSetAmount => UIManager.ScreenRatio > SlenderScreen && !IsShortDevice() ? 16 : 12;

    public void OnClickPrevPage() => TurnPage(-1);

    public void OnClickNextPage() => TurnPage(1);

    /// <summary>A page has come to rest.</summary>
    public void OnFocused(int page)
    {
        _step = page;
        Invalidate_List();
    }

    /// <summary>Builds the pages anew, and stays on the same one.</summary>
    public override void RenewContentView()
    {
        _slots = CharacterSetAmount;
        _groups = CharacterManager.GetCharacterGroups(_slots, CurrentSelectedSort);
        _step = Math.Clamp(_step, 0, Math.Max(0, _groups.Count - 1));
        CollectAll();
        foreach (var group in _groups) GetContentItem<HomeCharacterListSet>()?.UpdateItem(group, _slots, CurrentSelectedCharId);
        _pagedScroll.MaxCount = _groups.Count;
        _pagedScroll.SetFocusImmediately(_step);
        Invalidate_List();
    }

    /// <summary>A window can be pulled to another shape at any time.</summary>
    protected override void OnLateUpdate()
    {
        if (_slots == CharacterSetAmount) return;
        _step = PageOfSelected();
        RenewContentView();
    }

    private static bool IsShortDevice()
    {
        var model = OstrelService.DeviceInfo?.Model ?? "";
        return ShortDevices.Any(name => model.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    private void Init_List()
    {
        SetHolder(_scrollContents);
        SelectInGameCharacter();
        _pagedScroll.OnFocused = OnFocused;
        _pagedScroll.OnDragStart = _sortBox.CloseBox;
        _previousPage.Clicked += OnClickPrevPage;
        _nextPage.Clicked += OnClickNextPage;
    }

    private int PageOfSelected() =>
        CharacterManager.GetCharacterGroupIndexOf(CharacterSetAmount, CurrentSelectedSort, CurrentSelectedCharId);

    private void TurnPage(int way)
    {
        _sortBox.CloseBox();
        if (_step + way < 0 || _step + way >= _groups.Count) return;
        SoundManager.PlayButtonGlobalDefault();
        _step += way;
        _pagedScroll.SetFocus(_step);
    }

    /// <summary>Marks the page that is seen.</summary>
    private void Invalidate_List()
    {
        _previousPage.Object.IsActive = _step > 0;
        _nextPage.Object.IsActive = _step + 1 < _groups.Count;
        _pageRoot.Show(_groups.Count, _step);
        if (_groups.ElementAtOrDefault(_step) is { } page)
            _seenNews.AddRange(CharacterManager.Characters.Where(character => character.IsNew && page.Contain(character.Id)));
    }

    private void ForgetNews()
    {
        foreach (var character in _seenNews) character.IsNew = false;
        _seenNews.Clear();
    }
}
