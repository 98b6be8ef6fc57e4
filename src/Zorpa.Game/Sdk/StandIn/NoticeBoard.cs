using PB.Platform;

namespace Zorpa.Sdk;

/// <summary>What the server's people have to say to all players, as it was fetched last.</summary>
internal sealed partial class NoticeBoard
{
    private readonly PlatformServer _server = Host.Current.Service<PlatformServer>();
    private readonly PrivateFile<HashSet<long>> _file = new("notices");
    private volatile HashSet<long> _read;
    private volatile PBNoticeBoard? _board;

    public NoticeBoard() => _read = _file.TryRead() ?? [];

    public bool IsWhiteListed => _board?.WhiteList.Count > 0;

    /// <param name="kinds">All when nobody chooses.</param>
    public async Task<NotificationPayload> Fetch(bool isRequestToServer = true, WUQNoticeServiceType[]? kinds = null)
    {
        var known = _board?.Notices.Select(notice => notice.NoticeId).ToHashSet() ?? [];
        var board = isRequestToServer ? await Ask().ConfigureAwait(false) : Held;
        var notices = board.Notices.Where(notice => IsWanted(notice, kinds)).ToList();

        var payload = new NotificationPayload();
        payload.notificationInfoList().AddRange(notices.Select(ToInfo));
        payload.setAddedNoticesCount(notices.Count(notice => !known.Contains(notice.NoticeId)));
        payload.setIsForceUpdate(IsOpen(PBNotice.Types.Type.ForceUpdate));
        payload.setIsMaintenance(IsOpen(PBNotice.Types.Type.Maintenance));
        // A server that names no version has none but this one.
        payload.appInfo().setVersion(board.Version is "" ? BuildSetting.Version : board.Version);
        payload.appInfo().setMarketAppLink(board.MarketAppLink);
        payload.appInfo().setMarketBrowserLink(board.MarketBrowserLink);
        return payload;

        bool IsOpen(PBNotice.Types.Type type) =>
            notices.Exists(notice => notice.Type == type && notice.Status == PBNotice.Types.Status.Opened);
    }

    public async Task<NotificationBannerInfoList> GetBanners(string viewId)
    {
        var board = await Ask().ConfigureAwait(false);
        return [.. board.Banners.Where(banner => banner.ViewId == viewId && !_read.Contains(banner.NoticeId)).Select(ToInfo)];
    }

    public void MarkRead(long notice)
    {
        _read = [.. _read, notice];
        _file.Write(_read);
    }

    private PBNoticeBoard Held =>
        _board ?? throw new PlatformException((int)WUQNoticeServiceError.WUQNoticeNoDataError, "Nothing was fetched yet.");

    /// <summary>Begins on the main thread. Whoever gets no answer in the time that the game has set gets none at all.</summary>
    private async Task<PBNoticeBoard> Ask()
    {
        var patience = TimeSpan.FromSeconds(Host.Current.Service<Startup>().Configuration.getWUQNoticeTimeoutSeconds());
        var request = new PBNoticeRequest { UserKey = Host.Current.Service<Accounts>().Current.UserKey };
        try
        {
            return _board = await _server.Ask<PBNoticeBoard>("platform/notices", request).WaitAsync(patience).ConfigureAwait(false);
        }
        catch (TimeoutException error)
        {
            throw new PlatformException((int)WUQNoticeServiceError.WUQNoticeNetworkError, error.Message);
        }
    }

    /// <summary>Pages that were read stay away. What keeps players out is no matter of reading.</summary>
    private bool IsWanted(PBNotice notice, WUQNoticeServiceType[]? kinds) =>
        kinds?.Contains((WUQNoticeServiceType)notice.Type) != false
        && (notice.Type is not (PBNotice.Types.Type.System or PBNotice.Types.Type.Page) || !_read.Contains(notice.NoticeId));
}
