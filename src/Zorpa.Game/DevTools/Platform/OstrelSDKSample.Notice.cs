/*
 * Draws the rows for notices, banners and boards, and logs what the notice service answers.
 * DrawNotice works on the service it is handed; its rows for a notice or a board only switch
 * _dialogWindowId, and the forms drawn by DrawGetNotice and DrawShowBoard make the call once
 * IsFilledIn returns true. The forms look the service up themselves. What is typed or ticked stays
 * in the fields between draws, and the answers arrive in OnNotice and OnBanners.
 */
using Zorpa.Sdk;

namespace Zorpa;

// What the server's people have to say.
public sealed partial class OstrelSDKSample
{
    /// <summary>
    /// Holds the ticked types, all five at first. Being a sorted set, it keeps each type once and
    /// lists them in the order of the enum, not in the order they were ticked.
    /// </summary>
    private readonly SortedSet<WUQNoticeServiceType> _noticeTypes =
    [
        WUQNoticeServiceType.WUQNoticeForceUpdate,
        WUQNoticeServiceType.WUQNoticeMaintenance,
        WUQNoticeServiceType.WUQNoticeUpdate,
        WUQNoticeServiceType.WUQNoticeSystem,
        WUQNoticeServiceType.WUQNoticePage,
    ];

    private string _noticeLanguage = "en";
    private string _bannerViewId = "aos2";
    private long _noticeId;
    private string _validHostStr = "";
    private bool _noticeGetNoticeIsRequestServer = true;
    private bool _useCustomNoticeTypes = true;
    private WUQNoticeServiceBoardCategory _noticeBoardCategory;
    private string _noticeBoardDocumentId = "";
    private string _noticeBoardTitle = "";

    private void DrawNotice(WUQNoticeService notices)
    {
        if (Row("Notice Version")) LogDebug($"Notice Version: {notices.moduleVersion()}");
        _noticeLanguage = Edit("Notice Language: ", _noticeLanguage);
        // Typing alone changes only the field; the service learns of the language when this row is
        // used.
        if (Row("Set Notice Language")) notices.setNoticeLanguage(_noticeLanguage);
        if (Row("Check Whitelist User")) LogDebug($"Is QJV Whitelist User: {notices.isWhiteListUser()}");
        if (Row("Get Notice")) _dialogWindowId = DialogWindowId.GetNoticeWindowId;
        _bannerViewId = Edit("ViewId(Position): ", _bannerViewId);
        if (Row("Get Banner")) notices.getBanners(_bannerViewId, OnBanners, true);
        if (Row("Show Board")) _dialogWindowId = DialogWindowId.ShowBoardWindowId;
        _noticeId = Edit("Notice ID: ", _noticeId);
        if (Row("Mark Notification Read"))
        {
            LogDebug($"WUQNoticeService - markNotificationRead: {_noticeId}");
            notices.markNotificationRead(_noticeId);
        }
        _validHostStr = Edit("Valid User Hosts: ", _validHostStr);
        // Has to stay the last row: the method returns here in each draw in which it isn't used,
        // and anything below would not appear.
        if (!Row("Set Valid User Hosts(seperator:';')")) return;
        LogDebug($"WUQNoticeService - addValidUserHosts: {_validHostStr}");
        // Text without a host, such as "" or ";;", gives an empty list, and the service isn't
        // called. The line above is logged even so.
        if (HostsIn(_validHostStr) is { Count: > 0 } hosts) notices.addValidUserHosts(hosts);
    }

    private void DrawGetNotice()
    {
        _noticeGetNoticeIsRequestServer = Edit("Request Server", _noticeGetNoticeIsRequestServer);
        _useCustomNoticeTypes = Edit("Cutomize Notice Types", _useCustomNoticeTypes);
        if (_useCustomNoticeTypes)
        {
            // Starts at the present _y, so that the indented types follow below the rows already
            // drawn.
            BeginRows(Narrow with { Left = 110 }, _y);
            EditType("ForceUpdate Notice", WUQNoticeServiceType.WUQNoticeForceUpdate);
            EditType("Maintenance Notice", WUQNoticeServiceType.WUQNoticeMaintenance);
            EditType("Update Notice", WUQNoticeServiceType.WUQNoticeUpdate);
            EditType("System Notice", WUQNoticeServiceType.WUQNoticeSystem);
            EditType("Page Notice", WUQNoticeServiceType.WUQNoticePage);
        }
        // Reached with or without custom types; GetNotice decides which of the two calls to make.
        if (IsFilledIn() && Service<WUQNoticeService>() is { } notices) GetNotice(notices);
    }

    private void EditType(string words, WUQNoticeServiceType type)
    {
        // Runs in each draw for each type. Adding a type that is there, or removing one that
        // isn't, changes nothing in a set, so no check for a change is needed.
        if (Edit(words, _noticeTypes.Contains(type))) _noticeTypes.Add(type);
        else _noticeTypes.Remove(type);
    }

    private void GetNotice(WUQNoticeService notices)
    {
        var asksServer = _noticeGetNoticeIsRequestServer;
        // Without custom types the call without a list is made; the ticked types are ignored but
        // kept for the next time.
        if (!_useCustomNoticeTypes)
        {
            LogDebug($"WUQNoticeService - GetNotice( isRequestToServer: {asksServer} )");
            notices.getNotice(asksServer, OnNotice, true);
            return;
        }
        var types = string.Concat(_noticeTypes.Select(type => $"\t{type},\n"));
        LogDebug($"WUQNoticeService - GetNotice {{\n\tisRequestToServer: {asksServer},\n\tnoticeTypeList: [\n{types}]\n}}");
        // The types are copied into a new list, so ticking others later doesn't alter this
        // request.
        notices.getNotice(asksServer, [.. _noticeTypes], OnNotice, true);
    }

    private void DrawShowBoard()
    {
        _noticeBoardCategory = Choose("Board Type: ", _noticeBoardCategory);
        _noticeBoardDocumentId = Edit("Document ID: ", _noticeBoardDocumentId);
        _noticeBoardTitle = Edit("Board Title: ", _noticeBoardTitle);
        // Tests in this order so that the service is looked up only after IsFilledIn returns true;
        // without a service the form does nothing.
        if (!IsFilledIn() || Service<WUQNoticeService>() is not { } notices) return;
        LogDebug($"WUQNoticeService - ShowBoard: category: {_noticeBoardCategory}, documentId: {_noticeBoardDocumentId}, title: {_noticeBoardTitle}");
        notices.showBoard(_noticeBoardCategory, _noticeBoardDocumentId, _noticeBoardTitle);
    }

    private void OnNotice(bool isSuccess, NotificationPayload? payload, Error? error)
    {
        LogDebug($"WUQNoticeService - GetNotice callback: isSuccess: {isSuccess}");
        // A success without a payload ends here too, and then there may be no error to describe;
        // TextOf gets whatever came, null included.
        if (!isSuccess || payload is null)
        {
            LogDebug(TextOf(error));
            return;
        }
        // The number in brackets is the length of this list, while the count of new notices is the
        // payload's own figure; the two needn't agree.
        var notices = payload.getNotificationInfoList();
        LogDebug($"new notices count: {payload.getAddedNoticesCount()}");
        LogDebug($"noticeAppInfo: {TextOf(payload.getAppInfo())}");
        LogDebug($"notifications[{notices.Count}]: [\n{string.Concat(notices.Select(TextOf))}]");
    }

    private void OnBanners(bool isSuccess, NotificationBannerInfoList? banners, Error? error)
    {
        LogEnd("WUQNoticeService - GetBanners", isSuccess, error);
        // LogEnd has been given the error already, so a failure needs nothing more. A success with
        // an empty list still logs a count of 0; one with null logs no list.
        if (isSuccess && banners is not null) LogDebug($"Fetched Banners[{banners.Count}]: [\n{string.Concat(banners.Select(TextOf))}]");
    }
}
