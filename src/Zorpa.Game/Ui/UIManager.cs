namespace Zorpa;

/// <summary>
/// The one manager of all screens. Its template brings the canvases, the dimmer and two groups that let touches through
/// or not; it lives from scene to scene until the title begins afresh.
/// </summary>
public sealed partial class UIManager : Component
{
    private readonly List<UICanvas> _canvases = [];

    private readonly List<BaseUI> _uis = [];

    public static bool HasInstance => Shared.Instance.Exists();

    /// <summary>Screens set it while they wait for something that no button may disturb.</summary>
    public static bool IsBusy { get => Shared.IsBusy; set => Shared.IsBusy = value; }

    /// <summary>Every screen made so far, in that order. Popups may have removed themselves.</summary>
    private List<BaseUI> Screens
    {
        get
        {
            _uis.RemoveAll(static screen => !screen.Exists());
            return _uis;
        }
    }

    private static UIManager? Instance => HasInstance ? Shared.Instance : null;
    private static State Shared => Host.Current.Service<State>();

    public static void GenerateManager()
    {
        if (HasInstance) return;
        var manager = QuentaResources.UIManager()?.Get<UIManager>()
            ?? throw new InvalidOperationException("The canvases of the screens are missing: Managers/UIManager. Build the content again.");
        Shared.Instance = manager;
        manager.Initialize();
        Host.Current.Scenes.Keep(manager.Object);
        manager.TakeCovers();
        LoadingManager.Initialize();
    }

    /// <summary>All screens go with it; those that are open still hear that they close.</summary>
    public static void RemoveManager()
    {
        if (Instance is not { } manager) return;
        manager.CloseForNewScene(manager.Screens);
        manager.ReleaseCovers();
        manager.Object.DestroyNow();
        Shared.Instance = null;
    }

    /// <summary>Screens that outlive their scene stay, closed; everything else on the canvases goes.</summary>
    public static void ResetUiInstance()
    {
        GenerateManager();
        var manager = Instance!;
        manager.CloseForNewScene(manager.Screens.Where(screen => !screen.AlwaysOpen || screen.DestroyOnSceneLoad));
        manager.RemoveNoUi();
        manager.RemoveDestroyUi();
        manager._balloonPool.Clear();
        manager._activeBalloons.Clear();
    }

    private void Initialize() => Object.FindAll(_canvases);

    /// <summary>
    /// Event popups that wait for their turn don't take it now: nobody would see them. An error in a screen must not stop
    /// this, because the way to the title is the way out of errors.
    /// </summary>
    private void CloseForNewScene(IEnumerable<BaseUI> screens)
    {
        _isChangingScene = true;
        foreach (var screen in screens.Where(screen => screen.IsOpen).ToArray())
        {
            try
            {
                screen.CloseUI();
            }
            catch (Exception error)
            {
                Host.Log.Error(screen, error);
            }
        }
        HideDimmed();
        IsShowEventPopup = false;
        _isChangingScene = false;
    }

    private void RemoveNoUi()
    {
        foreach (var canvas in _canvases)
            foreach (var child in canvas.Object.Children.ToArray())
                if (child != _dimBg && !child.Get<BaseUI>().Exists() && !child.Get<BaseLoading>().Exists()) child.DestroyNow();
    }

    private void RemoveDestroyUi()
    {
        foreach (var screen in Screens.FindAll(screen => screen.DestroyOnSceneLoad))
        {
            _uis.Remove(screen);
            screen.Object.DestroyNow();
        }
        RenewDimmed();
    }

    /// <summary>
    /// Loading covers outlive the manager: the way back to the title leads here while one of them hides the change of scene.
    /// </summary>
    private void ReleaseCovers()
    {
        foreach (var cover in Object.FindAll<BaseLoading>(withInactive: true)) Host.Scenes.Keep(cover.Object);
    }

    private void TakeCovers()
    {
        foreach (var cover in Host.Scenes.FindAll<BaseLoading>(withInactive: true))
        {
            PutUIToCanvas(UICanvasType.PAUSE, cover.Object);
            cover.Transform.ResetTransformLocal();
            cover.Object.Area.Fill();
        }
    }

    /// <summary>What outlives the manager.</summary>
    private sealed class State
    {
        public UIManager? Instance { get; set; }
        public bool IsBusy { get; set; }
        public bool IsShowEventPopup { get; set; }
        public bool IsHomeBtnTouched { get; set; }

        /// <summary>When home buttons accept clicks again.</summary>
        public double HomeButtonsFreeAt { get; set; }
    }
}
