/*
 * Checks who gets an answer from the local server and who does not. The first test runs a real
 * LocalServer on its port; the others use a TestServer, which gives out connections with or
 * without a login. A caller has to know the address, then be logged in, and then ask for something
 * that makes sense; each step has its own status: NotFound, Unauthorized and BadRequest.
 */
using System.Net;
using PB.Auth;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class LocalServerTests
{
    [Fact]
    public async Task It_answers_this_machine_until_the_program_ends()
    {
        // Straight to the port; a proxy set up on the machine could answer in place of the server.
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        Uri address;
        await using (var server = new LocalServer(new ServerSettings()))
        {
            server.Start();
            address = await server.Address;
            Assert.True(IPAddress.IsLoopback(IPAddress.Parse(address.Host)));
            // Even a bad request shows that somebody listens. After the block the server is
            // disposed, and the same address must no longer connect.
            Assert.Equal(HttpStatusCode.BadRequest, (await client.GetAsync(new Uri(address, "nothing"))).StatusCode);
        }
        await Assert.ThrowsAsync<HttpRequestException>(() => client.GetAsync(address));
    }

    [Fact]
    public async Task Web_pages_and_other_programs_find_only_a_closed_port()
    {
        // A server for developers, because there test/login would work with the right address. So
        // it is the address alone that keeps the stranger out.
        await using var server = new TestServer(isForDevelopers: true);
        var game = await server.LogIn();
        var stranger = await server.Connect("/");

        // The last path has a first part of the right kind that was merely made up, and it must
        // fare no better than none.
        foreach (var path in new[] { "api/login", "test/login?uid=1", "api/check/facebook", "0123456789abcdef/api/login" })
            Assert.Equal(HttpStatusCode.NotFound, (await stranger.Send(path, [])).Status);
        // Nor did anybody throw the player out.
        Assert.Equal(HttpStatusCode.OK, (await game.Send("api/home/info", [])).Status);
    }

    [Fact]
    public async Task Whoever_did_not_log_in_or_logged_in_again_elsewhere_is_told_so()
    {
        await using var server = new TestServer();
        var stranger = await server.Connect();
        Assert.Equal(HttpStatusCode.Unauthorized, (await stranger.Send("api/home/info", [])).Status);
        // What the title asks first is answered all the same, and is no login.
        Assert.Equal(HttpStatusCode.OK, (await stranger.Send("api/check/facebook", [])).Status);
        Assert.Equal("cc=token", stranger.Cookie);

        var first = await server.LogIn();
        var second = await server.LogIn();
        // The later login takes the place of the earlier one, whose connection must log in again.
        Assert.Equal(HttpStatusCode.Unauthorized, (await first.Send("api/home/info", [])).Status);
        Assert.Equal(HttpStatusCode.OK, (await second.Send("api/home/info", [])).Status);
    }

    [Fact]
    public async Task Only_developers_open_any_account()
    {
        await using var server = new TestServer();
        // Without the setting the path is treated like one that does not exist, and no account is
        // opened.
        Assert.Equal(HttpStatusCode.BadRequest, (await (await server.Connect()).Send("test/login?uid=7", [])).Status);

        await using var open = new TestServer(isForDevelopers: true);
        var game = await open.Connect();
        Assert.Equal("7", (await game.Ask<PBLoginResponse>("test/login?uid=7")).Uid);
        Assert.Equal(HttpStatusCode.OK, (await game.Send("api/home/info", [])).Status);
    }

    /// <summary>
    /// Unknown paths, a body that cannot be read, stages that do not exist and a missing parameter:
    /// all must end in a refusal with a code, not in a crash.
    /// </summary>
    [Theory]
    [InlineData("api/nothing/v1.0", "")]
    [InlineData("api/game/gamestart/", "FF")]
    [InlineData("api/game/gamestart/", "08E707")] // Stage 999
    [InlineData("api/stage/MAIN/..", "")]
    [InlineData("api/stage/MAIN/999", "")]
    [InlineData("api/shop/continue/info", "")]
    public async Task What_makes_no_sense_is_refused_and_logged(string path, string body)
    {
        await using var server = new TestServer();
        var game = await server.LogIn();

        var (status, reply) = await game.Send(path, Convert.FromHexString(body));

        Assert.Equal(HttpStatusCode.BadRequest, status);
        Assert.NotEqual(0, Message.Create<PB.Common.PBFailResponse>(reply).ErrorCode);
        Assert.StartsWith("Warning: ", Assert.Single(server.Log));
        // The player is still logged in, and the stages that were refused took no churro.
        Assert.Equal(5, (await game.Ask<PBUserChurros>("api/churros")).Churros);
    }
}
