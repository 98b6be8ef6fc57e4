/*
 * Holds the selection and the sort order of the visitor list, and handles its opening, closing and
 * ways out. OnInit wires the parts, and OnShow then draws everything through Invalidate. Later
 * changes call RenewContentView, which builds the pages from the id, the order and _step, and
 * Invalidate_Info if another visitor has to be drawn as well.
 */
namespace Zorpa;

/// <summary>All visitors, near and far. Whoever is selected stands in the saucer, and can come along into stages.</summary>
[Bundleable("Home_Character")]
public sealed partial class HomeCharacterList : BaseViewController
{
    public enum CharacterSort { GRADE, LEVEL }

    [Authored] private HomeCharacterSortBox _sortBox = null!;
    [Authored] private Button _gacha = null!;
    [Authored] private SceneObject _gachaEvent = null!;
    [Authored] private Button _preview = null!;

    public string CurrentSelectedCharId { get; private set; } = "";

    public CharacterSort CurrentSelectedSort { get; private set; } = CharacterSort.GRADE;

    /// <summary>
    /// Sets the selection without drawing it; that is left to OnShow.
    /// </summary>
    public void OnHomeLoaded() => SelectInGameCharacter();

    /// <summary>Turns to the one who comes along.</summary>
    public void FocusInGameCharacter()
    {
        SelectInGameCharacter();
        Invalidate();
    }

    /// <summary>A slot was touched.</summary>
    public void OnSelectItem(string characterId)
    {
        _sortBox.CloseBox();
        CurrentSelectedCharId = characterId;
        // _step is left as it is, so the list stays on the page where the slot was touched.
        RenewContentView();
        Invalidate_Info();
    }

    public void OnSelectSort(CharacterSort sort)
    {
        CurrentSelectedSort = sort;
        // The selected visitor stays the same, so only the pages are built anew.
        RenewContentView();
    }

    public void OnClickGacha()
    {
        if (!EventManager.ExistGachaEvent) return;
        SoundManager.PlaySfx("ui_click_gacha");
        // Pushed while this list is still open, before the next two calls change what is on
        // screen.
        UIManager.PushState();
        UIManager.Close(this);
        UIManager.ShowUI<HomeGacha>();
    }

    /// <summary>The way back from there leads to this list again.</summary>
    public void OnClickPreview()
    {
        // When Open returns false, the click stays silent.
        if (SkillPreviewGame.Open(CurrentSelectedCharId)) SoundManager.PlayButtonGlobalDefault();
    }

    public override void OnClickClose()
    {
        base.OnClickClose();
        if (SceneManager.IsHomeScene) GoBackToTown();
        // OnClickGacha closes the list without this step, so visitors seen so far keep their new
        // mark during that detour.
        ForgetNews();
        UIManager.PopState();
    }

    protected override void OnInit()
    {
        Init_List();
        Init_Info();
        _sortBox.Init(this);
        _gacha.Clicked += OnClickGacha;
        _preview.Clicked += OnClickPreview;
    }

    protected override void OnShow()
    {
        // Opened inside a stage, the list leaves the music alone.
        if (!SceneManager.IsIngameScene) SoundManager.PlayBgm(SoundManager.BGM_CHARACTER);
        UIManager.CloseUI<HomeTopBar>();
        _sortBox.CloseBox();
        Invalidate();
        if (SceneManager.IsHomeScene) Home.SuddenlyTutorial?.CheckAndStartTutorialOnCharMenuEntrance();
        UIManager.CloseUI<HomeLimitedReward>();
        UIManager.CloseUI<HomeChallengeMain>();
        UIManager.CloseUI<GoStopStagePopup>();
        _gacha.Object.IsActive = SceneManager.IsHomeScene;
        _gachaEvent.IsActive = EventManager.IsGachaEventIng;
    }

    private static void GoBackToTown()
    {
        SoundManager.PlayHomeBgm();
        if (HomeGacha.LastBuyCharId != "" && !UIManager.IsStateReserved(typeof(HomeEntryPopup)))
            Home.SuddenlyTutorial?.CheckAndStartTutorialOnCharMissionStart();
    }

    private void SelectInGameCharacter()
    {
        CurrentSelectedCharId = CharacterManager.InGameCharacterId;
        // PageOfSelected looks for the id set just above, so this has to come second.
        _step = PageOfSelected();
    }

    private void Invalidate()
    {
        RenewContentView();
        Invalidate_Info();
    }
}
