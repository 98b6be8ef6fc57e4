/*
 * Checks when the reminder that the churros are full falls due.
 */
namespace Zorpa.Tests;

public sealed class NotificationTests : PlayerTest
{
    [Theory]
    [InlineData(4, true, 20)]
    [InlineData(0, true, 140)]
    [InlineData(5, true, null)]
    [InlineData(4, false, null)]
    public void The_player_is_called_when_the_last_churros_has_grown(int churros, bool isWanted, int? minutes)
    {
        Setting.IsChurrosLocalNoti = isWanted;
        // One churros takes 30 minutes and 10 have passed: from 4 to 5 leaves 20, from 0 to 5
        // leaves 5 × 30 − 10 = 140.
        Wallet.SetChurros(churros, Now - 10 * 60_000);
        Notification.SetChurrosLocalNotification();
        // The second call must replace the first plan, or SingleOrDefault would throw.
        Notification.SetChurrosLocalNotification();
        Assert.Equal(minutes, (int?)(Host.Reminders.Planned.SingleOrDefault()?.Due - Host.Clock.UtcNow)?.TotalMinutes);
    }
}
