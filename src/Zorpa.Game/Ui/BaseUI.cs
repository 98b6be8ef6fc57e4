namespace Zorpa;

/// <summary>
/// The base of every screen, popup and overlay. <see cref="UIManager"/> makes each once from its template, then opens
/// and closes it again and again.
/// </summary>
public partial class BaseUI : BaseSceneObject
{
    [Authored] protected Button? _okButton;
    [Authored] protected Button? _closeButton;

    private bool _isAppearing;
    private Routine? _closing;

    [Authored("canvas")] public UICanvasType CanvasType { get; set; }
    [Authored("dimmer")] public DimmedType DimmedType { get; set; }

    /// <summary>Opening the screen is the moment for the event popups placed there.</summary>
    [Authored] public EventPopupCheckTiming PlacementType { get; set; }

    /// <summary>Goes when the next home or stage scene begins.</summary>
    [Authored] public bool DestroyOnSceneLoad { get; set; }

    /// <summary>While it is open, the town can't be moved.</summary>
    [Authored] public bool IsPinchLock { get; set; }

    /// <summary>Closed only by its own name, and no part of snapshots.</summary>
    [Authored] public bool AlwaysOpen { get; set; }

    /// <summary>While it is open, what happens at the entry of the town waits.</summary>
    [Authored] public bool WaitHomeTodo { get; set; }

    /// <summary>Opened, it is seen one step later.</summary>
    [Authored] public bool ActiveNextFrame { get; set; }

    /// <summary>Called after the screen closed. Opening it clears this, so set it afterwards.</summary>
    public Action? OnCloseUICallback { get; set; }

    /// <summary>Called after the close button closed it. Opening it clears this, so set it afterwards.</summary>
    public Action? OnClickCloseUICallback { get; set; }

    /// <summary>Its own switch, whatever is above it.</summary>
    public bool IsActive => this.Exists() && Object.IsActive;

    public int SiblingIndex => Object.SiblingIndex;

    /// <summary>In a moment, without anybody's doing.</summary>
    internal bool ClosesByItself => _closing is { IsRunning: true };

    /// <summary>Seen, or about to be in the next step.</summary>
    internal bool IsOpen => this.Exists() && (_isAppearing || Object.IsActive);

    /// <summary>On top of its canvas.</summary>
    public void ShowUI()
    {
        ClearCloseCallbacks();
        Appear();
    }

    public void CloseUI() => CloseUI(comesBack: false);

    /// <summary>It goes by itself after so many seconds, unless it is opened again before that.</summary>
    public void CloseAfter(float seconds)
    {
        _closing?.Stop();
        _closing = DelayedAction(() => UIManager.Close(this), seconds);
    }

    /// <summary>It no longer goes by itself.</summary>
    protected void StayOpen() => _closing?.Stop();

    /// <summary>Made ahead of use, it waits closed.</summary>
    public void PreAddUI()
    {
        SetActive(false);
        OnPreAdd();
    }

    public void PushUI() => OnPushUI();

    public void PopUI()
    {
        SetActive(true);
        ClearCloseCallbacks();
        // What goes by itself was only interrupted, and doesn't begin anew.
        if (_closing is not { IsRunning: true }) OnPopUI();
    }

    /// <summary>What a snapshot keeps for it.</summary>
    public virtual UIData? GetUIData() => null;

    /// <summary>Gets that back before it is restored.</summary>
    public virtual void SetUIData(UIData data) { }

    public virtual void OnClickOk() => SoundManager.PlayButtonGlobalDefault();

    /// <summary>The close button, and the back key.</summary>
    public virtual void OnClickClose()
    {
        SoundManager.PlayButtonCancelDefault();
        UIManager.Close(this);
        OnClickCloseUICallback?.Invoke();
        if (LeadsBack) UIManager.PopState();
    }

    /// <summary>When a home scene has set up its screens.</summary>
    public virtual void OnLoadHome() { }

    /// <summary>When a stage scene has set up its screens.</summary>
    public virtual void OnLoadIngame() { }

    /// <summary>
    /// Right after it was opened as a queued event popup. Add <see cref="UIManager.CloseEventPopup"/> to
    /// <see cref="OnCloseUICallback"/> here, so that the next one follows.
    /// </summary>
    public virtual void OnShowEvent() { }

    /// <summary>Once, when it was made and placed.</summary>
    protected virtual void OnInit() { }

    /// <summary>Each time it opens or is restored.</summary>
    protected virtual void OnShow() { }

    /// <summary>Each time it closes.</summary>
    protected virtual void OnClose() { }

    protected virtual void OnPreAdd() { }

    /// <summary>Before a snapshot is taken.</summary>
    protected virtual void OnPushUI() { }

    /// <summary>Restored from a snapshot.</summary>
    protected virtual void OnPopUI() => OnShow();

    /// <summary>Does something later, unless the screen is closed by then.</summary>
    protected Routine DelayedAction(Action action, float seconds) => Run(Util.Delay(action, seconds));

    /// <summary>Out of sight. Players see how a popup goes.</summary>
    protected void Hide()
    {
        if (FadesAway || DimmedType == DimmedType.WITH_DIMMED) UIManager.LeaveAfterimage(Object);
        SetActive(false);
    }

    /// <param name="comesBack">In the same step: it isn't switched off, so that whatever moves on it moves on.</param>
    internal void CloseUI(bool comesBack)
    {
        if (!comesBack) Hide();
        OnClose();
        OnCloseUICallback?.Invoke();
    }

    /// <summary>Players never saw it go, so they don't see it come.</summary>
    internal void BeThereAtOnce() => Object.Get<Animator>()?.Play("Appear", at: 1);

    /// <summary>Another scene lay over it, and went. It finds its look again.</summary>
    internal void ComeBack()
    {
        if (!IsActive) return;
        BeThereAtOnce();
        OnPopUI();
    }

    /// <summary>The callbacks go now and not when it appears: whoever opens it sets them right after this call.</summary>
    internal void ShowNextStep()
    {
        ClearCloseCallbacks();
        SetActive(false);
        _isAppearing = true;
        Util.DelayedAction(AppearUnlessClosed, 0);
    }

    private void AppearUnlessClosed()
    {
        if (!_isAppearing || !this.Exists()) return;
        Appear();
        UIManager.RenewDimmed();
    }

    private void Appear()
    {
        _closing?.Stop();
        Object.SiblingIndex = int.MaxValue;
        SetActive(true);
        OnShow();
    }

    /// <summary>Whatever was about to happen in the next step no longer counts.</summary>
    private void SetActive(bool isActive) => (_isAppearing, Object.IsActive) = (false, isActive);

    private void ClearCloseCallbacks() => (OnCloseUICallback, OnClickCloseUICallback) = (null, null);
}
