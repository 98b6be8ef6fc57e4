namespace Zorpa.Sdk;

/// <summary>Kinds of notices to ask for, with the numbers of <see cref="NotificationInfo.Type"/>.</summary>
public enum WUQNoticeServiceType
{
    WUQNoticeForceUpdate = 0,
    WUQNoticeMaintenance = 1,
    WUQNoticeUpdate = 2,
    WUQNoticeSystem = 3,
    WUQNoticePage = 4,
    WUQNoticeUnknown = 99,
}
