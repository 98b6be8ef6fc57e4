namespace Zorpa;

/// <summary>What the device tells the player while nobody looks at the game.</summary>
public static class Notification
{
    public const int CHURROS_NOTIFICATION_ID = 20000;

    private const string CommonSound = "common_push";

    /// <summary>Plans the one that tells of full churros, in place of the one before.</summary>
    public static void SetChurrosLocalNotification()
    {
        if (!Setting.IsChurrosLocalNoti || AppDirector.Player?.Wallet is not { } wallet) return;
        var missing = Wallet.CHURROS_MAX_COUNT - wallet.Churros;
        if (missing <= 0) return;
        var milliseconds = wallet.RemainHeartTimeMilliseconds + (missing - 1) * Wallet.CHURROS_EARN_M_SECOND;
        var text = Localizator.ToLocalString("#push_churros_max_content");
        SetNotification(CHURROS_NOTIFICATION_ID, ticker: "", title: "", text, (int)(milliseconds / 1000));
    }

    public static void CancelAllNotification() => CancelLocalPush(CHURROS_NOTIFICATION_ID);

    /// <param name="ticker">Like the title, for devices that have no room for the body.</param>
    public static void SetNotification(int id, string ticker, string title, string body, int seconds) =>
        ReserveLocalPush(body, seconds, id, CommonSound);

    /// <param name="soundName">For devices that play one.</param>
    public static void ReserveLocalPush(string content, int seconds, int notificationId, string soundName) =>
        Host.Current.Reminders.Plan(notificationId, content, TimeSpan.FromSeconds(seconds));

    public static void CancelLocalPush(int notificationId) => Host.Current.Reminders.Cancel(notificationId);
}
