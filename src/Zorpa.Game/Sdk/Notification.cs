namespace Zorpa;

/// <summary>What the device tells the player while nobody looks at the game.</summary>
public static class Notification
{
    public const int CHURROS_NOTIFICATION_ID = 20000;

    private const string CommonSound = "common_push";

    /// <summary>From then on there is a player whose churros can be counted.</summary>
    public static bool EnableLocalNotification
    {
        get => Host.Current.Service<State>().IsEnabled;
        set => Host.Current.Service<State>().IsEnabled = value;
    }

    /// <summary>Plans the one that tells of full churros; the one before it is gone.</summary>
    public static void SetChurrosLocalNotification()
    {
        if (!EnableLocalNotification || !Setting.IsChurrosLocalNoti || AppDirector.Player?.Wallet is not { } wallet) return;
        var missing = Wallet.CHURROS_MAX_COUNT - wallet.Churros;
        if (missing <= 0) return;
        var milliseconds = wallet.RemainHeartTimeMilliseconds + (missing - 1) * Wallet.CHURROS_EARN_M_SECOND;
        SetNotification(
            CHURROS_NOTIFICATION_ID, "", "", Localizator.ToLocalString("#push_churros_max_content"), (int)(milliseconds / 1000));
    }

    public static void CancelAllNotification() => CancelLocalPush(CHURROS_NOTIFICATION_ID);

    /// <param name="ticker">Like the title for those who have no room for the body. There is room here.</param>
    public static void SetNotification(int id, string ticker, string title, string body, int seconds) =>
        ReserveLocalPush(body, seconds, id, CommonSound);

    /// <param name="soundName">For devices that play one.</param>
    public static void ReserveLocalPush(string content, int seconds, int notificationId, string soundName) =>
        Host.Current.Reminders.Plan(notificationId, content, TimeSpan.FromSeconds(seconds));

    public static void CancelLocalPush(int notificationId) => Host.Current.Reminders.Cancel(notificationId);

    private sealed class State
    {
        public bool IsEnabled { get; set; }
    }
}
