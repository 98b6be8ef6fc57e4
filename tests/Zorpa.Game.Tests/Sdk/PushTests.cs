/*
 * Checks that the device token and the push choices survive a restart, which is played by a second
 * Host with the same Settings.
 */
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class PushTests : LocalServerTest
{
    [Fact]
    public void What_the_player_chose_outlives_the_program()
    {
        var heard = new List<string>();
        StartPlatform();
        var push = Push();
        push.registerDeviceToken((isSuccess, _) => heard.Add($"{isSuccess}"), true);
        push.setPushStatus(PushStatus.PushStatusOff, null, true);
        push.setPushNightStatus(PushStatus.PushStatusOn, null, true);
        Host.Step(3);
        var token = push.getDeviceToken();

        // The first host has not been disposed at this point, so the choices must have been saved
        // while it was still running.
        using var next = new Host(Host.Settings);
        StartPlatform();
        // No callback is given here, so the one "True" in heard comes from the first run.
        Push().registerDeviceToken(null, true);
        Push().getPushExtendedStatus((_, day, night, _) => heard.Add($"{day} {night}"), true);
        next.Step(3);
        Assert.Equal(["True", "PushStatusOff PushStatusOn"], heard);
        Assert.Equal(token, Push().getDeviceToken());
        Assert.NotEmpty(token);

        static PushService Push() => ServiceManager.getInstance().getService<PushService>()!;
    }
}
