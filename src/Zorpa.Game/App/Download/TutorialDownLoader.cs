using System.Collections;

namespace Zorpa;

/// <summary>
/// Fetches the rest of the game while a new player catches coins. It outlives the scenes between the first stage and the town.
/// </summary>
public sealed class TutorialDownLoader : ResourceDownloadSceneManager
{
    private const int CoinStage = 1;

    private Action? _completeCallback;
    private Action? _prepareCallback;
    private DownloadListResult? _result;

    /// <summary>Null while there is none.</summary>
    public static TutorialDownLoader? Instance
    {
        get => Host.Current.Service<Holder>().Instance;
        private set => Host.Current.Service<Holder>().Instance = value;
    }

    /// <summary>In megabytes.</summary>
    public double DownloadSize { get; private set; }

    /// <summary>From the first stage into the coin game. Who has everything already isn't asked.</summary>
    public static void OfferDownload() => Begin(static loader =>
    {
        if (loader.DownloadSize > 0) AskToDownload(
            "#ui_loading_msg_newresource3", "#tutorial_basic_6", "#ui_loading_msg_newresource4", loader.DownloadSize, StartCoinGame);
        else StartCoinGame();
    });

    /// <summary>Fetches whatever is missing, then calls.</summary>
    public static void Download(Action callback) => Begin(loader => loader.DownloadStart(callback));

    /// <summary>From the coin game to the town, with everything that has come.</summary>
    public static void GoHome()
    {
        Game.OnCloseGameScene();
        UseDownloads();
        HomeDataInitializer.ToHomeScene();
    }

    /// <summary>Finds out how much there is to fetch, then calls back.</summary>
    public void PrepareDownload(Action? callback)
    {
        _prepareCallback = callback;
        ResourceDownloader.Instance.Clear();
        CheckResource();
    }

    /// <summary>Fetches it, as soon as there is enough room on the device.</summary>
    public void DownloadStart(Action? callback)
    {
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_RESOURCE_DOWNLOAD_START);
        _progress?.Object.IsActive = true;
        _completeCallback = callback;
        if (_result?.downloadResourceInfos is [_, ..]) CheckSpaceAndProceedDownload(DownloadSize, checkAgain: () => DownloadStart(callback));
        else DownloadComplete();
    }

    public static void ClearAll()
    {
        Instance?.Object.Destroy();
        Instance = null;
    }

    protected override void OnCreated()
    {
        Host.Scenes.Keep(Object);
        OpenProgress(ResourceDownloadProgress.InGame);
        Instance = this;
    }

    /// <summary>Whoever made it says when it begins.</summary>
    protected override void OnStarted() { }

    protected override void OnCompleteFetchDownloadList(DownloadListResult result)
    {
        if (!result.success)
        {
            base.OnCompleteFetchDownloadList(result);
            return;
        }
        _result = result;
        DownloadSize = GetDownloadedFileSize(result);
        _prepareCallback?.Invoke();
    }

    /// <summary>What was fetched serves from the next scene on.</summary>
    protected override void DownloadComplete()
    {
        _progress?.Value = 1;
        Run(CallWhenFull());
    }

    private IEnumerator CallWhenFull()
    {
        while (_progress is { IsFull: false }) yield return null;
        _progress?.TellEnd();
        _completeCallback?.Invoke();
    }

    private static void Begin(Action<TutorialDownLoader> prepared)
    {
        var loader = Instance ?? Util.GetNewObjectComponent<TutorialDownLoader>();
        loader.PrepareDownload(() => prepared(loader));
    }

    private static void StartCoinGame() => HomeEntryPopup.Begin(CoinStage, refusal => AskToRetry(refusal, StartCoinGame));

    private sealed class Holder
    {
        public TutorialDownLoader? Instance { get; set; }
    }
}
