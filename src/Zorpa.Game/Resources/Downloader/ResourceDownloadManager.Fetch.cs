/*
 * Brings the lists of both sets up to date and works out from them which files are missing.
 * FetchDownloadList checks the network and what Init was given, then runs Fetch as a routine.
 * Fetch takes each list from the device or through RequestHttp, tidies the folder, fills the sets'
 * Missing and calls the callback. A step that fails goes through Refuse, which tells the same
 * callback, and the routine ends there. Init must have come before, since the requests use its
 * transfers.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Finding out what there is to download.</summary>
public sealed partial class ResourceDownloadManager
{
    /// <summary>Far more than any list or manifest.</summary>
    private const long LargestList = 64 << 20;

    public void FetchDownloadList(ResourceDownloaderDelegate<DownloadListResult>? callback)
    {
        // Ends an earlier fetch or run first, before its callback is replaced.
        ClearUp();
        OnFetchDownloadCallback = callback;
        if (Host.Service<NetworkWatch>().WayToGame == "") Refuse(DownloadListError.NoConnection);
        else if (!IsReadyToDownload()) Refuse(DownloadListError.InitializationFail);
        else Run(Fetch(_info!));
    }

    private void Refuse(DownloadListError error, string? message = null)
    {
        Debug.LogWarning(error, message);
        OnFetchDownloadCallback?.Invoke(DownloadListResult.CreateError(error, message));
    }

    private IEnumerator Fetch(ResourceDownloaderInfo info)
    {
        // One valid set is enough to get here, so the loop below passes over a set without a
        // deploy.
        _bundles.Begin(info.assetBundleInfo);
        _data.Begin(info.nonAssetBundleInfo);
        foreach (var set in Sets.Where(set => set.Deploy is not null))
        {
            var result = new BoolResult();
            // A list that is there but can't be read is fetched again, just like a missing one.
            if (!set.HasList(Storage) || Try(() => set.Read(Storage)) is not null)
            {
                yield return Run(RequestHttp(set.Deploy!.RootUri, set.PackedList, result));
                if (!HasArrived(result, set.ListError) || !TryRead(set)) yield break;
            }
            var manifest = ResourceHelper.GetPlatformName();
            // Data files have no manifest. For bundles it is fetched when the set is new, or when
            // the file is missing though the set is not.
            if (set != _bundles || !set.IsNew && Storage.Has(manifest)) continue;
            // From here on files of two revisions lie side by side.
            ResourceHelper.IsWhole = false;
            yield return Run(RequestHttp(set.Deploy!.RootUri, manifest, result));
            if (!HasArrived(result, DownloadListError.AssetBundleManifestFail)) yield break;
        }
        // Needs the lists of both sets, because it deletes what they don't name. The revisions are
        // remembered only after that, so a fetch that ends early leaves them unremembered.
        SyncResource();
        yield return Run(RecogniseFiles());
        foreach (var set in Sets) set.RememberRevision();
        GenerateDownloadList([]);
        Conclude();
        // Set after GenerateDownloadList, which would otherwise return at once and leave Missing
        // empty, and before the callback, which may start a run straight away.
        _isJustFetched = true;
        OnFetchDownloadCallback?.Invoke(DownloadListResult.Create([.. Sets.SelectMany(set => set.Missing)], _deleted));
    }

    /// <summary>Brings a list or the manifest. What was there is replaced once the new one is whole.</summary>
    private IEnumerator RequestHttp(string root, string name, BoolResult result)
    {
        var address = new Uri(ResourceHelper.CombineURI(root, name));
        var part = $"{BHResourceDownloader.Unfinished}/{name}";
        for (var attempt = 1; attempt <= Config.maxTryCount; attempt++)
        {
            // Without a checksum nobody knows whether the rest would fit.
            Storage.Delete(part);
            // Written under the name of the unfinished part, so a broken transfer never touches
            // the file in use. The limit is 64 << 20, or 67,108,864 bytes.
            var transfer = _transfers!.Start(address, Storage.Find(part), LargestList);
            var begun = Host.Clock.RealTime;
            try
            {
                while (!transfer.End.IsCompleted && Host.Clock.RealTime - begun <= Config.requestTimeOut) yield return null;
            }
            finally
            {
                // Reached on a normal end, on a timeout, and when the iterator is disposed while
                // it waits.
                transfer.Stop();
            }
            // A stopped transfer may still be winding down; its state is read once it has ended.
            yield return Wait.For(transfer.End);
            // Three ways on: a whole file is moved into place and ends the loop; an error in
            // writing or moving ends it too, as a failure; anything else, an empty answer
            // included, costs one attempt.
            var error = transfer.State == TransferState.NotWritten ? transfer.Error : null;
            if (transfer is { State: TransferState.Complete, Length: > 0 })
                error = Try(() => File.Move(Storage.Find(part), Storage.Find(name), overwrite: true));
            else if (error is null)
            {
                Debug.LogWarning($"ResourceList Download {attempt} times failed:{transfer.Status}", transfer.Error?.Message);
                continue;
            }
            result.SetSuccess(error is null, ErrorOf(error), error?.Message);
            yield break;
        }
        // All attempts are used up. NoError together with failure means that the request has no
        // error of its own, so HasArrived puts in the caller's, such as AssetBundleManifestFail
        // for the manifest.
        result.SetSuccess(false, DownloadListError.NoError, null);
    }

    /// <summary>Ends the fetch unless the request went well.</summary>
    /// <param name="otherwise">The error of requests that have none of their own.</param>
    private bool HasArrived(BoolResult request, DownloadListError otherwise)
    {
        if (request.IsFailed()) Refuse(request.error == DownloadListError.NoError ? otherwise : request.error, request.errorMessage);
        return request.IsSuccess();
    }

    /// <summary>Ends the fetch unless the list that has arrived can be used.</summary>
    private bool TryRead(ResourceSet set)
    {
        // A fault in unpacking is reported as one of the disk, a fault in reading as one of
        // parsing.
        if (Try(() => set.Unpack(Storage)) is { } fault)
        {
            Refuse(ErrorOf(fault), fault.Message);
            return false;
        }
        if (Try(() => set.Read(Storage)) is { } error)
        {
            Debug.LogError("Parse DownloadList Error: ", error.Message);
            Refuse(DownloadListError.ResourceListParsingFail);
            return false;
        }
        set.RememberLists(Storage);
        return true;
    }

    private static DownloadListError ErrorOf(Exception? error) =>
        error is null ? DownloadListError.NoError
        : ResourceHelper.IsDiskFull(error) ? DownloadListError.DiskFull
        : DownloadListError.FileStreamError;

    /// <summary>
    /// Hands an exception back as a value, null if there was none, so that callers can go on, fetch
    /// again or refuse.
    /// </summary>
    private static Exception? Try(Action action)
    {
        try
        {
            action();
            return null;
        }
        catch (Exception error)
        {
            return error;
        }
    }
}
