/*
 * Puts a shared text, link and picture on the clipboard and reports success later. Share checks
 * and copies at once, throwing a TResultException if it can't, and then only marks that there is
 * news; Tell passes that news on to Finished. Initialize has to come before Share.
 */
using VessaCorp.Skarn.Sharing;

namespace Zorpa.Sdk;

/// <summary>Computers have no sheet with all programs that take a picture, so it lies on the clipboard for any of them.</summary>
internal sealed class ShareSheet
{
    private readonly Host _host = Host.Current;
    private bool _hasNews;

    public bool IsInitialized { get; private set; }
    public OSEvent.IOSEventFinishedCallbackDelegate? Finished { get; set; }

    public void Initialize()
    {
        FailIfWanted("ShareComponent.Initialize");
        IsInitialized = true;
    }

    public void Share(OSRequest request)
    {
        FailIfWanted("OSService.Share");
        if (!IsInitialized) throw Fail(TResult.NotInitialized);
        // Empty parts drop out, so a text without a link gets no trailing line break.
        var text = string.Join('\n', new[] { request.Text, request.Url }.Where(part => part != ""));
        if (text == "" && request.FilePath == "") throw Fail(TResult.NothingToShare);
        // The file is read before Put runs, so an unreadable one leaves the clipboard as it was.
        _host.Clipboard.Put(text, request.FilePath == "" ? [] : Read(request.FilePath));
        _hasNews = true;
    }

    /// <summary>An error of whoever hears it is theirs alone.</summary>
    public void Tell()
    {
        if (!_hasNews) return;
        // Cleared before the call, so a listener that throws isn't told twice, and one that shares
        // again is told at the next Tell.
        _hasNews = false;
        try
        {
            Finished?.Invoke(new TResult(TResult.Success), null);
        }
        catch (Exception error)
        {
            _host.Log.Error(null, error);
        }
    }

    private static byte[] Read(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw Fail(TResult.FileMissing);
        }
    }

    private static void FailIfWanted(string call)
    {
        if (StandInSettings.Read().FailureOf(call) is { } forced) throw Fail((uint)forced.Code);
    }

    private static TResultException Fail(uint code) => new(new TResult(code));
}
