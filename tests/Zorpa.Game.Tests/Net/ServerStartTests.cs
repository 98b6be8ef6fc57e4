/*
 * Holds back the address that the client needs, to see what a request does meanwhile. The test
 * completes the task with the scripted server's address or with an exception, and the client has
 * to wait or give up accordingly.
 */
using PB.Common;

namespace Zorpa.Tests;

/// <summary>The game's own server starts while the first pictures are shown.</summary>
public sealed class ServerStartTests : ServerTest
{
    private readonly TaskCompletionSource<Uri> _address;

    public ServerStartTests() : this(new TaskCompletionSource<Uri>()) { }

    /// <summary>
    /// The detour through a second constructor lets the base class and the field share one source.
    /// </summary>
    private ServerStartTests(TaskCompletionSource<Uri> address) : base(address) => _address = address;

    [Fact]
    public void A_request_waits_for_it()
    {
        Server.Request<PBSuccessResponse>(ServerAPI.LOGIN, _ => Hear("in"));
        Task.Run(async () =>
        {
            // Long enough for the request to be made before there is an address.
            await Task.Delay(100);
            _address.SetResult(Backend.Address);
        });
        Wait();
        Assert.Equal(["in"], Heard);
    }

    [Fact]
    public void One_that_fails_to_start_is_a_lost_connection()
    {
        // The start has failed already when the request is made. Its callback hears 0, as after a
        // broken connection, and the cause is logged.
        _address.SetException(new IOException("no port is free"));
        Server.Request<PBSuccessResponse>(ServerAPI.LOGIN, null, failCallback: code => Hear($"{code}"));
        Wait();
        Assert.Equal(["0"], Heard);
        Assert.Contains(Logged, text => text.Contains("no port is free"));
    }
}
