/*
 * A named List of NotificationInfo, which NotificationPayload holds.
 */
namespace Zorpa.Sdk;

public sealed class NotificationInfoList : List<NotificationInfo>;
