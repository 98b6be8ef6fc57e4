/*
 * Bundles the list of notices with the game's newest version and a few totals;
 * WUQNoticeService.getNotice passes it to its callback. The count and both flags are set by
 * whoever fills it in and aren't worked out from the list, so a maintenance notice in the list
 * doesn't by itself make getIsMaintenance true.
 */
namespace Zorpa.Sdk;

/// <summary>All notices of the moment.</summary>
public sealed class NotificationPayload : Record<NotificationPayload>
{
    /// <summary>
    /// The list and the app info start as empty objects, so a new payload can be read without null
    /// checks.
    /// </summary>
    private NotificationInfoList _notificationInfoList = [];
    private NotificationAppInfo _appInfo = new();
    private int _addedNoticesCount;
    private bool _isMaintenance;
    private bool _isForceUpdate;

    public NotificationPayload() { }

    public NotificationPayload(NotificationPayload other) => CopyData(other);

    public NotificationInfoList notificationInfoList() => _notificationInfoList;
    /// <summary>
    /// Gives the same held list as notificationInfoList: adding to it changes the payload.
    /// </summary>
    public NotificationInfoList getNotificationInfoList() => _notificationInfoList;
    public void setNotificationInfoList(NotificationInfoList notificationInfoList) => _notificationInfoList = Copies.Of(notificationInfoList);
    public NotificationAppInfo appInfo() => _appInfo;
    public NotificationAppInfo getAppInfo() => _appInfo;
    public void setAppInfo(NotificationAppInfo appInfo) => _appInfo = Copies.Of(appInfo);
    /// <summary>How many weren't there the last time.</summary>
    public int getAddedNoticesCount() => _addedNoticesCount;
    public void setAddedNoticesCount(int addedNoticesCount) => _addedNoticesCount = addedNoticesCount;
    public bool getIsMaintenance() => _isMaintenance;
    public void setIsMaintenance(bool isMaintenance) => _isMaintenance = isMaintenance;
    public bool getIsForceUpdate() => _isForceUpdate;
    public void setIsForceUpdate(bool isForceUpdate) => _isForceUpdate = isForceUpdate;
}
