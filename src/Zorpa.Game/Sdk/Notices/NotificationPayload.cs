namespace Zorpa.Sdk;

/// <summary>All notices of the moment.</summary>
[Later("its notices")]
public sealed class NotificationPayload : Record<NotificationPayload>;
