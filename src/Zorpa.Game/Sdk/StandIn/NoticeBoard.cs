namespace Zorpa.Sdk;

/// <summary>What the server's people have to say to all players.</summary>
[Later("fetching")]
internal sealed class NoticeBoard
{
    public Task<NotificationPayload> Fetch() => Task.FromResult(new NotificationPayload());
}
