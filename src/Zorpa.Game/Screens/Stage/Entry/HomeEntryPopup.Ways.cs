namespace Zorpa;

// Where else the popup leads: to the map, to the other visitors and to Gavri's oven.
public partial class HomeEntryPopup
{
    [Authored] private SceneObject _eventPoint = null!;

    /// <summary>The player has seen the map since the program began.</summary>
    private protected static bool IsMapKnown
    {
        get => Host.Current.Service<Map>().IsKnown;
        set => Host.Current.Service<Map>().IsKnown = value;
    }

    public void OnClickStageProgress()
    {
        if (UIManager.CheckHomeButton() || IsTutorialBusy) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlaySfx("ui_click_map");
        OpenStageProgressUI();
    }

    public void OpenStageProgressUI()
    {
        IsMapKnown = true;
        UIManager.ShowUI<HomeStageProgress>();
    }

    /// <summary>Both open in the same moment, and the player sees the map first.</summary>
    public void BeginWithMap()
    {
        OpenStageProgressUI();
        PlayAnimation("BelowMap");
    }

    public virtual void OnClickChangeCharacter() => ChangeCharacter();

    /// <summary>Whoever comes back from the list finds this popup again.</summary>
    public virtual void ChangeCharacter()
    {
        SoundManager.PlayButtonGlobalDefault();
        UIManager.PushState();
        UIManager.CloseUI<StageClearPopup>();
        UIManager.Close(this);
        UIManager.ShowUI<HomeCharacterList>()?.FocusInGameCharacter();
    }

    /// <summary>After a win the oven is only shown to whom it knows.</summary>
    public void AttachNextEventButton()
    {
        if (!EventManager.HasVictoryEvent) UIManager.CloseUI<GavriOvenEntryEventButton>();
    }

    private static bool IsTutorialBusy => SceneManager.IsHomeScene && HomeTutorialManager.IsBusy;

    /// <summary>Shows how the oven stands now. Null while it is cold.</summary>
    internal GavriOvenEntryEventButton? AttachEventButton()
    {
        UIManager.CloseUI<GavriOvenEntryEventButton>();
        if (!EventManager.IsOnGavriOven || !IsMain || StageManager.GetStageNum() < EventManager.FirstStageWithOven) return null;
        var button = UIManager.ShowUI<GavriOvenEntryEventButton>();
        button?.Object.SetParent(_eventPoint, keepWorld: false);
        button?.Transform.ResetTransformLocal();
        return button;
    }

    /// <summary>What lay open around it goes. The map opens by itself, but only once.</summary>
    private void MakeRoom()
    {
        UIManager.GetUI<HomeHeartButton>()?.HideInfo();
        UIManager.CloseUI<HomeMessageBox>();
        if (SceneManager.IsHomeScene && !IsMapKnown && !IsTutorialBusy) BeginWithMap();
    }

    private sealed class Map
    {
        public bool IsKnown { get; set; }
    }
}
