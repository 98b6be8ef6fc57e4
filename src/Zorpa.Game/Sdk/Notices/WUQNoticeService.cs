namespace Zorpa.Sdk;

public delegate void GetNoticeCallbackDelegate(bool isSuccess, NotificationPayload? payload, Error? error);

public delegate void GetBannersCallbackDelegate(bool isSuccess, NotificationBannerInfoList? bannerInfoList, Error? error);

/// <summary>What the server's people have to say to all players.</summary>
public sealed class WUQNoticeService : Service, IServiceOfType
{
    internal WUQNoticeService() { }

    public static ServiceType serviceType => ServiceType.ServiceQJV;

    private NoticeBoard Native => Borrow<NoticeBoard>();

    public override ServiceType type() => serviceType;

    public string moduleVersion() => BuildSetting.Version;

    /// <param name="isRequestToServer">False answers with what was fetched last.</param>
    public void getNotice(bool isRequestToServer, GetNoticeCallbackDelegate? callback, Delivery delivery) =>
        Fetch(isRequestToServer, null, callback, delivery);

    /// <inheritdoc cref="getNotice(bool, GetNoticeCallbackDelegate, Delivery)"/>
    public void getNotice(
        bool isRequestToServer, WUQNoticeServiceType[] noticeTypeList, GetNoticeCallbackDelegate? callback, Delivery delivery) =>
        Fetch(isRequestToServer, [.. noticeTypeList], callback, delivery);

    public void getBanners(string viewId, GetBannersCallbackDelegate? callback, Delivery delivery) =>
        Call(() => Native.GetBanners(viewId), delivery, (banners, error) => callback?.Invoke(error is null, banners, error));

    /// <summary>Pages and banners that were read stay away. What keeps players out is no matter of reading.</summary>
    public void markNotificationRead(long notificationId, bool willShowNoticeLater = false)
    {
        if (!willShowNoticeLater) Native.MarkRead(notificationId);
    }

    /// <summary>Whether this player may play during maintenance, as the server said last.</summary>
    public bool isWhiteListUser() => Native.IsWhiteListed;

    /// <param name="category">Tells nothing that the document doesn't.</param>
    public void showBoard(WUQNoticeServiceBoardCategory category, string documentId, string boardTitle) =>
        HomeWebViewPopup.Open(documentId, boardTitle);

    /// <summary>Kept with those of the configuration. The game's own pages need none.</summary>
    public void addValidUserHosts(StringList hostList) => Borrow<Startup>().Configuration.getValidHostsForQJV().AddRange(hostList);

    /// <summary>The game's own log tells what there is to tell.</summary>
    public void setDebugLevel(DebugLevel level) { }

    /// <summary>Notices have one language: the server's.</summary>
    public void setNoticeLanguage(string language) { }

    private void Fetch(bool isRequestToServer, WUQNoticeServiceType[]? kinds, GetNoticeCallbackDelegate? callback, Delivery delivery) => Call(
        () => Native.Fetch(isRequestToServer, kinds), delivery, (payload, error) => callback?.Invoke(error is null, payload, error),
        nameof(getNotice));
}
