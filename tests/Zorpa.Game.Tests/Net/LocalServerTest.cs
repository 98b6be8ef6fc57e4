/*
 * Starts a real server beside the game's host for each test, with one SteppedTime for both, so
 * that their clocks move together.
 */
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>The game with its own server, as they ship.</summary>
public abstract class LocalServerTest : GameTest, IAsyncDisposable
{
    private readonly LocalServer _server;

    protected LocalServerTest(ServerSettings? settings = null) : this(settings ?? new ServerSettings(), new SteppedTime()) { }

    private LocalServerTest(ServerSettings settings, SteppedTime time)
        : this(new LocalServer(settings with { BeginsInTown = true, Time = time }), time) { }

    /// <summary>
    /// The server is made before the base constructor runs, as the host's settings need its
    /// address; the chain of constructors exists for that order.
    /// </summary>
    private LocalServerTest(LocalServer server, SteppedTime time)
        : base(new HostSettings { Assemblies = [typeof(Game).Assembly], Server = server.Address, Time = time })
    {
        _server = server;
        _server.Start();
    }

    public async ValueTask DisposeAsync()
    {
        // The host goes first, while its server still runs.
        Dispose();
        await _server.DisposeAsync();
        GC.SuppressFinalize(this);
    }
}
