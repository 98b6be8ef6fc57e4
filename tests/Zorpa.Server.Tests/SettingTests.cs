/*
 * Switches a new player's push setting off through the API and reads it back from the home info.
 */
using System.Net;
using PB.Common;
using PB.Home;

namespace Zorpa.Backend.Tests;

public sealed class SettingTests
{
    [Fact]
    public async Task Players_hear_from_the_messenger_until_they_want_no_more_of_it()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.True((await game.Ask<PBHomeResponse>("api/home/info")).Push);
        await game.Ask<PBSuccessResponse>("api/push/?enable=False");
        // A value that is neither true nor false is refused and must leave the setting off.
        Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.BadRequest), await game.Try("api/push/?enable=maybe"));
        Assert.False((await game.Ask<PBHomeResponse>("api/home/info")).Push);
    }
}
