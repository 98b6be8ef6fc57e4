namespace Zorpa;

// Where else the popup leads: to the map, to the other visitors and to Gavri's oven.
public partial class HomeEntryPopup
{
    [Authored] private SceneObject _eventPoint = null!;

    public void OnClickStageProgress()
    {
        if (UIManager.CheckHomeButton() || IsTutorialBusy) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlaySfx("ui_click_map");
        OpenStageProgressUI();
    }

    public void OpenStageProgressUI()
    {
        Host.Service<Map>().IsKnown = true;
        UIManager.ShowUI<HomeStageProgress>();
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
        if (SceneManager.IsHomeScene && !Host.Service<Map>().IsKnown && !IsTutorialBusy) OpenStageProgressUI();
    }

    private sealed class Map
    {
        /// <summary>The player has seen it since the program began.</summary>
        public bool IsKnown { get; set; }
    }
}
