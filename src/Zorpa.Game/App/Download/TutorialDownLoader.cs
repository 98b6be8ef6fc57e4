namespace Zorpa;

/// <summary>Fetches the rest of the game while a new player is still in the first stages. It outlives their scenes.</summary>
public sealed class TutorialDownLoader : ResourceDownloadSceneManager
{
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

    /// <summary>Finds out how much there is to fetch, then calls back.</summary>
    public void PrepareDownload(Action? callback)
    {
        _prepareCallback = callback;
        ResourceDownloader.Instance.Clear();
        CheckResource();
    }

    /// <summary>Fetches it. Without enough room on the device the game can't go on.</summary>
    public void DownloadStart(Action? callback)
    {
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_RESOURCE_DOWNLOAD_START);
        _progress?.Object.IsActive = true;
        _completeCallback = callback;
        if (_result?.downloadResourceInfos is [_, ..]) CheckSpaceAndProceedDownload(DownloadSize);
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
        OpenProgress();
        _progress?.ShowTutorialTitle();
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
        _progress?.HideTutorialTitle();
        _progress?.Title = Localizator.ToLocalString("#ui_loading_msg_newresource6");
        _completeCallback?.Invoke();
    }

    private sealed class Holder
    {
        public TutorialDownLoader? Instance { get; set; }
    }
}
