namespace Zorpa;

/// <summary>Leads from the town to the next stage, to the challenges when there is none, or into a part of the town that wants to open.</summary>
[Bundleable("home_btnstage")]
public sealed partial class HomeBtnStage : BaseUI
{
    private const string DefaultAnimation = "Default";
    private const string NextZoneButtonAnimation = "Btn_NextEP";

    [Authored] private Button _normalStageButton = null!;
    [Authored] private Button _extraStageButton = null!;
    [Authored] private Button _nextZoneButton = null!;
    [Authored] private Text _normalStageNumberTxt = null!;
    [Authored] private SceneObject _arrow = null!;
    [Authored] private SceneObject _gavriOvenIcon = null!;
    [Authored] private SceneObject _eventTag = null!;

    /// <summary>A tutorial has led the player through this button.</summary>
    public static bool IsTutorialEntrance
    {
        get => TownGates.Current.IsStageEnteredByTutorial;
        set => TownGates.Current.IsStageEnteredByTutorial = value;
    }

    public void SetNormalEntry()
    {
        Show(_normalStageButton, DefaultAnimation);
        RenewEvent();
    }

    public void SetExtraEntry() => Show(_extraStageButton, DefaultAnimation);

    public void SetNextZoneOpen() => Show(_nextZoneButton, NextZoneButtonAnimation);

    public void ActiveArrow() => _arrow.IsActive = true;

    public void DeactiveArrow() => _arrow.IsActive = false;

    public void RenewEvent() =>
        _gavriOvenIcon.IsActive = _eventTag.IsActive =
            EventManager.IsOnGavriOven && StageManager.GetNextMainStageNo() >= EventManager.FirstStageWithOven;

    /// <summary>For tutorials, which have said already what is new.</summary>
    public void OpenEntryPopup()
    {
        SoundManager.PlaySfx("ui_click_stage");
        WayToStage.Open();
    }

    public void OnClickEntryButton()
    {
        if (!TryPress() || UIManager.IsActivated<HomeEntryPopup>()) return;
        SoundManager.PlaySfx("ui_click_stage");
        WayToStage.Take();
    }

    /// <summary>The town waits for this, and nothing else can be touched meanwhile.</summary>
    public void OnClickNextZoneButton()
    {
        DeactiveArrow();
        Home.Town?.OnClickNextZoneButton();
        SoundManager.PlaySfx("ui_episode_popup");
    }

    protected override void OnInit()
    {
        _normalStageButton.Clicked += OnClickEntryButton;
        _extraStageButton.Clicked += OnClickExtraEntryButton;
        _nextZoneButton.Clicked += OnClickNextZoneButton;
        EventManager.BadgesChanged += RenewEvent;
    }

    protected override void OnDestroyed() => EventManager.BadgesChanged -= RenewEvent;

    /// <summary>Back from another screen it shows the face that it had.</summary>
    protected override void OnPopUI() { }

    protected override void OnShow()
    {
        _normalStageNumberTxt.Value = StageManager.GetNextMainStageNo().ToStaticString();
        if (StageManager.IsClearedAllNormalStage) SetExtraEntry();
        else SetNormalEntry();
        DeactiveArrow();
    }

    /// <summary>The news of a new part of the town has been read then.</summary>
    private bool TryPress()
    {
        if (!HomeButtons.TryPress()) return false;
        UIManager.CloseUI<HomeNewEpisode>();
        UIManager.EnableTouchCanvasGroup();
        DeactiveArrow();
        return true;
    }

    private void Show(Button face, string animation)
    {
        PlayAnimation(animation);
        foreach (var button in new[] { _normalStageButton, _extraStageButton, _nextZoneButton }) button.Object.IsActive = button == face;
    }
}
