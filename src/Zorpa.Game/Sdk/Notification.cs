namespace Zorpa;

/// <summary>Notices that the device shows while the game is away.</summary>
[Later("local notifications")]
public static class Notification
{
    /// <summary>Plans the one that tells of full energy.</summary>
    public static void SetChurrosLocalNotification() { }
}
