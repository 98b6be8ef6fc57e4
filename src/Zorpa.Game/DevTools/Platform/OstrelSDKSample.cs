/*
 * Lets a developer call the platform's services by hand and read what they answer. Each drawing
 * pass shows either the open window or the log with a page below it; _dialogWindowId and _menuId
 * decide which. Buttons act within the pass that draws them, and results go through LogDebug into
 * a log that the host keeps across scenes. OnStarted registers the handlers for the platform's
 * questions, and OnDestroyed takes them back.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Every service of the platform, to be tried by hand: ./zorpa --look OstrelSDKSample.</summary>
public sealed partial class OstrelSDKSample : Overlay
{
    public const string VERSION = "2.4.2.309";

    private const string SampleName = "Zorpa platform sample";

    /// <summary>The debug log cuts what is longer.</summary>
    private const int LongestPiece = 3000;

    /// <summary>It changes from one to the other, to show what a new scene does to the platform.</summary>
    private static readonly string[] TestScenes = ["OstrelSDKSample", "OstrelSDKSampleAgain"];

    /// <summary>
    /// The same object is set up in OnStarted and handed to the platform when Init is tapped, so
    /// settings made in between count.
    /// </summary>
    private readonly OstrelConfiguration _config = new(GameInfo.ApplicationId);
    private MenuID _menuId;
    private DialogWindowId _dialogWindowId;
    private float _scrollPosition;
    private float _pagePosition;

    /// <summary>
    /// The order matters: DrawMain makes a button for each value from SDK to Help, with the value's
    /// name on it. A new page in that range gets its button by itself, but needs a case in
    /// DrawPage.
    /// </summary>
    public enum MenuID { Main, Config, SDK, Auth, Notice, Billing, Vulm, Network, Help }

    /// <summary>
    /// None is zero, so a new sample starts without a window. The values after 1000 count on from
    /// it, up to 1004.
    /// </summary>
    public enum DialogWindowId
    {
        None = 0,
        GuestResetConfirmWindowId = 1000,
        UserDataMigrationWindowId,
        GetNoticeWindowId,
        ShowBoardWindowId,
        DoPurchaseWindowId,
    }

    private static OstrelSDK Sdk => OstrelSDK.getInstance();
    private static AuthManager Auth => AuthManager.getInstance();

    /// <summary>
    /// Null when the service isn't there; DrawPage then leaves its page out.
    /// </summary>
    private static T? Service<T>() where T : Service, IServiceOfType => ServiceManager.getInstance().getService<T>();

    public void LogDebug(string message)
    {
        Host.Service<Trace>().Log += $"{message}\n\n";
        // A message of 7000 characters becomes pieces of 3000, 3000 and 1000. The log on the
        // screen gets it whole.
        foreach (var piece in message.Chunk(LongestPiece)) Debug.Log(new string(piece));
        // Further down than the text reaches, to ask for the newest entry; Draw then stores the
        // position that Scroll returns.
        _scrollPosition = float.MaxValue;
    }

    public void ClearLog()
    {
        Host.Service<Trace>().Log = "";
        _scrollPosition = 0;
    }

    protected override void OnStarted()
    {
        // The platform's pages are screens of the game.
        UIManager.GenerateManager();
        Auth.setAuthResetGuestUserHandler(AskForReset);
        Auth.setAuthUserDataMigrationOptionHandler(AskForMigration);
        OstrelManager.SetupOstrelConfiguration(_config);
        _config.setUILanguage(OstrelLanguage.OstrelEnglish);
    }

    /// <summary>
    /// The handlers belong to this object, while the platform's manager is shared. Left in place,
    /// they would open windows on a sample that is gone.
    /// </summary>
    protected override void OnDestroyed()
    {
        Auth.setAuthResetGuestUserHandler(null);
        Auth.setAuthUserDataMigrationOptionHandler(null);
    }

    protected override void Draw()
    {
        // Nothing else is drawn beside a window, so no button behind it can be tapped before it is
        // answered.
        if (_dialogWindowId != DialogWindowId.None)
        {
            DrawWindow();
            return;
        }
        Panel(new PixelRect(15, 10, 600, 300), () => _scrollPosition = Scroll(
            new PixelRect(0, 0, 450, 300), _scrollPosition, () => Label(new PixelRect(10, 6, 440, 0), Host.Service<Trace>().Log)));
        // The page takes what is left below the log, which ends at 310. Inside the panel positions
        // start at zero again, hence the changed Y.
        var page = new PixelRect(0, 310, (int)Size.X, (int)Size.Y - 310);
        Panel(page, () => _pagePosition = Scroll(page with { Y = 0 }, _pagePosition, DrawPage));
    }

    private void DrawPage()
    {
        BeginRows(Wide, top: 0);
        // Stands beside the first row without taking one. A tap changes _menuId before the switch,
        // so the main page is drawn in the same pass.
        if (_menuId != MenuID.Main && Button(new PixelRect(325, 0, 300, 50), "Back")) Open(MenuID.Main);
        if (Row("Clear Console")) ClearLog();
        if (Row("Change Scene")) ChangeScene();
        switch (_menuId)
        {
            case MenuID.Main: DrawMain(); break;
            case MenuID.Config: DrawConfig(); break;
            case MenuID.SDK: DrawSdk(); break;
            case MenuID.Auth: DrawAuth(); break;
            // Without the service no case applies, and the page shows just the rows above.
            case MenuID.Notice when Service<WUQNoticeService>() is { } notices: DrawNotice(notices); break;
            case MenuID.Billing when Service<BillingService>() is { } store: DrawBilling(store); break;
            case MenuID.Vulm when Service<VulmService>() is { } log: DrawVulm(log); break;
            case MenuID.Network: DrawNetwork(); break;
            case MenuID.Help: DrawHelp(); break;
        }
    }

    private void DrawMain()
    {
        if (Row("Configuration")) Open(MenuID.Config);
        for (var menu = MenuID.SDK; menu <= MenuID.Help; menu++)
            if (Row($"{menu}")) Open(menu);
    }

    private void Open(MenuID menu) => (_menuId, _pagePosition) = (menu, 0);

    private void ChangeScene()
    {
        // From the first scene it goes to the second, and from whatever other scene to the first.
        var next = Host.Scenes.Active.Name.Equals(TestScenes[0], StringComparison.OrdinalIgnoreCase) ? 1 : 0;
        Host.Scenes.Load(TestScenes[next]);
        // Cleared before the message, so that the change is the first entry of the new log.
        ClearLog();
        LogDebug($"Change to scene {next}");
    }

    /// <summary>Tells how a call ended, and why when it failed.</summary>
    private void LogEnd(string call, bool isSuccess, Error? error)
    {
        LogDebug($"{call} callback: {isSuccess}");
        if (!isSuccess) LogDebug(TextOf(error));
    }

    /// <summary>
    /// Without an error the text is "Error[]: ", not an exception.
    /// </summary>
    private static string TextOf(Error? error) => $"Error[{error?.getCode()}]: {error?.getMessage()}";

    /// <summary>What all samples have written, one scene after the other.</summary>
    private sealed class Trace
    {
        public string Log { get; set; } = "";
    }
}
