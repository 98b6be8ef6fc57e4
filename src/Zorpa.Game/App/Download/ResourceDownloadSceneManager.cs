/*
 * Asks the server which resources are current, lets the downloader work out what is missing and
 * fetches that before the town opens. OnStarted begins a chain of callbacks: CheckResource,
 * OnCheckResource, OnCompleteFetchDownloadList, then the player's consent and the check for room,
 * ProcessDownload, and finally DownloadComplete. Several of these steps are virtual, so
 * TutorialDownLoader can reuse the chain but decide itself when it starts, pauses and ends.
 * Failures go through OnFailed, which is handed the step to repeat.
 */
using PB.Resource;

namespace Zorpa;

/// <summary>Brings the device's content up to date before the town opens, and asks before it fetches much.</summary>
public class ResourceDownloadSceneManager : Component
{
    /// <summary>A download needs this much more room than its size.</summary>
    private const double SpareRoom = 1.1;

    /// <summary>Runs in a row that bring nothing before the player is asked whether to go on.</summary>
    private const int PatientRuns = 2;

    /// <summary>Seconds in which players see that everything has come, however fast it was.</summary>
    private const float ReadingTime = 1;

    protected ResourceDownloadProgress? _progress;

    private double _downloadFileSize;
    /// <summary>
    /// The largest total in bytes that a run has reported. It is kept across runs, so that the bar
    /// doesn't fall back when a later run has less to fetch.
    /// </summary>
    private long _totalSize;

    private static IResourceDownloader Downloader => ResourceDownloader.Instance;

    /// <summary>In megabytes.</summary>
    protected static double GetDownloadedFileSize(DownloadListResult result) =>
        result.downloadResourceInfos!.Sum(file => file.size) / 1024d / 1024;

    protected override void OnCreated()
    {
        UIManager.ResetUiInstance();
        OpenProgress();
    }

    /// <summary>
    /// TutorialDownLoader overrides this with nothing, because there PrepareDownload clears the
    /// downloader and starts the check.
    /// </summary>
    protected override void OnStarted()
    {
        Downloader.Clear();
        CheckResource();
        SceneManager.CompleteScenePrepare();
    }

    /// <summary>It is seen when there is progress.</summary>
    protected void OpenProgress(string name = "Home_ResourceDownload")
    {
        _progress = UIManager.ShowUIByName<ResourceDownloadProgress>(name);
        _progress?.Value = 0;
        _progress?.Title = "";
        // Hidden until OnDownloadProgressCallBack has something to show. DownloadComplete takes a
        // visible screen as the sign that the player saw a download and needs the reading time.
        _progress?.Object.IsActive = false;
    }

    protected void CheckResource() =>
        Server.Request<PBResourceResponse>(ServerAPI.RESOURCE, reply =>
            OnCheckResource(new ResourceDownloaderInfo
            {
                assetBundleInfo = reply.Find(PBResourceRdeploy.AssetBundles),
                nonAssetBundleInfo = reply.Find(PBResourceRdeploy.NonAssetBundles),
            }), code => OnFailed($"{code}", CheckResource));

    protected virtual void OnCheckResource(ResourceDownloaderInfo info)
    {
        Downloader.Init(info, NetworkStrategy.Create(4096, Environment.ProcessorCount + 1, 3, 32, 15, 60));
        // The invariant form keeps the device's culture from changing the letters, as Turkish does
        // with a capital I.
        ResourceConfiguration.variants = [Setting.Language.ToLowerInvariant()];
        Downloader.FetchDownloadList(OnCompleteFetchDownloadList);
    }

    protected virtual void OnCompleteFetchDownloadList(DownloadListResult result)
    {
        if (!result.success)
        {
            // A retry goes back to CheckResource, not just to the list, so the downloader is set
            // up again with a fresh reply.
            OnFailed($"{result.error} {result.errorMessage}", CheckResource, isFull: result.error == DownloadListError.DiskFull);
            return;
        }
        _downloadFileSize = GetDownloadedFileSize(result);
        // An empty list means there is nothing to fetch. Files whose sizes add up to zero are
        // fetched without a question or a check for room.
        if (result.downloadResourceInfos is []) DownloadComplete();
        else if (_downloadFileSize > 0) AskToDownload(
            "#ui_loading_msg_resourcetitle", "#ui_loading_msg_newresource1", "#ui_loading_msg_newresource2", _downloadFileSize,
            () => CheckSpaceAndProceedDownload(_downloadFileSize));
        else ProcessDownload();
    }

    /// <summary>Whoever refuses can't play, and is asked whether that is meant.</summary>
    /// <param name="size">In megabytes.</param>
    protected static void AskToDownload(string title, string question, string advice, double size, Action agreed)
    {
        // Ask and Warn lead to each other: a refusal opens the warning, and there the player
        // either quits or returns to the question. The loop ends only with consent or with
        // leaving.
        Ask();

        void Ask() => Dialogue.Show<ResourceConfirmDialogue>(Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_TITLE, title,
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, question,
            DialogueHash.DIALOGUE_TABLE_KEY_RESOURCE_SIZE, size,
            DialogueHash.DIALOGUE_TABLE_KEY_BOTTOM_TEXT, advice), agreed, Warn);

        void Warn() => Dialogue.Show<BaseDialogue>(Dialogue.Caution("#ui_loading_msg_noresource"), Util.Quit, Ask);
    }

    /// <param name="size">In megabytes.</param>
    /// <param name="checkAgain">Without it, whoever has too little room can only leave.</param>
    protected void CheckSpaceAndProceedDownload(double size, Action? checkAgain = null)
    {
        // Both sides are in megabytes: a download of 100 needs at least 110 free.
        if (ZORPANative.Instance.GetFreeDisk() >= size * SpareRoom) ProcessDownload();
        else Dialogue.Show<SpaceWarningDialogue>(Dialogue.Table(
            DialogueHash.DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_loading_msg_shortage",
            DialogueHash.DIALOGUE_TABLE_KEY_TITLE, "#ui_loading_msg_notice",
            DialogueHash.DIALOGUE_TABLE_KEY_OK_BUTTON_TEXT, checkAgain is null ? null : Localizator.ToLocalString("#ui_btn_retry"),
            DialogueHash.DIALOGUE_TABLE_KEY_RESOURCE_SIZE, size), checkAgain ?? Util.Quit, Util.Quit);
    }

    /// <summary>From here on the game shows what has come.</summary>
    protected static void UseDownloads()
    {
        AssetBundleLoader.Instance.Initialize();
        QuentaResources.InitResourceList();
        AppDirector.ResetLocalizator();
    }

    protected virtual void DownloadComplete()
    {
        // The downloads are taken into use before ToHomeScene, which goes on to read the sounds
        // and tables.
        _progress?.Value = 1;
        UseDownloads();
        // The screen goes with its scene.
        if (_progress is { Object.IsActive: true }) Util.DelayedAction(HomeDataInitializer.ToHomeScene, ReadingTime);
        else HomeDataInitializer.ToHomeScene();
    }

    private void ProcessDownload() => Downloader.StartDownload(OnDownloadCallBack, OnDownloadProgressCallBack);

    private void OnDownloadProgressCallBack(DownloadingProgress progress)
    {
        // A total below 1 would leave nothing to divide by, and there is no progress worth showing
        // yet.
        if (progress.totalDownloadSize < 1 || _progress is not { } screen) return;
        screen.Object.IsActive = true;
        // A run after a failed one only fetches the rest.
        _totalSize = Math.Max(_totalSize, progress.totalDownloadSize);
        // What earlier runs brought counts as finished. If the first run had 100 bytes to fetch
        // and the next reports 10 of 40, this gives 100 - 40 + 10 = 70, and the bar stands at 0.7.
        var finishedSize = _totalSize - progress.totalDownloadSize + progress.finishedDownloadSize;
        screen.Value = (float)finishedSize / _totalSize;
        screen.Title = Localizator.ToLocalString(
            "#ui_loading_start_resource_download", Util.ReadableFileSize(finishedSize), Util.ReadableFileSize(_totalSize));
    }

    private void OnDownloadCallBack(DownloadResult result)
    {
        // AlreadyRunning is passed over without a message. With PatientRuns at 2, a result with
        // one failed run starts the next at once, and one with two asks the player, whose retry
        // calls Hurry first.
        if (result.success) DownloadComplete();
        else if (result.error == DownloadError.AlreadyRunning) return;
        else if (result.failedRuns < PatientRuns) ProcessDownload();
        else OnFailed($"{string.Join(", ", result.failedDownloadList.Select(file => $"{file.filePath}: {file.error}"))}", () =>
        {
            Downloader.Hurry();
            ProcessDownload();
        }, HasNoRoom(result));
    }

    /// <summary>There was enough when it began.</summary>
    private static bool HasNoRoom(DownloadResult result) =>
        result.failedDownloadList.Exists(file => file.error == DownloadError.FileStreamError)
        && ZORPANative.Instance.GetFreeDisk() < (result.totalDownloadSize - result.finishedDownloadSize) / 1024d / 1024;

    /// <summary>
    /// A full disk changes only the message; the retry and the way to the login stay the same.
    /// </summary>
    private static void OnFailed(string fault, Action retry, bool isFull = false)
    {
        Debug.LogError("The download failed", fault);
        AskToRetry(isFull ? "#ui_loading_msg_shortage" : PBExtension.ConnectFail, retry);
    }

    protected static void AskToRetry(string message, Action retry) =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain(message), retry, AppDirector.GotoLogin);
}
