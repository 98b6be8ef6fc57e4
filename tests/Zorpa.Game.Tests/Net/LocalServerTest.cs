using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>The game with its own server, as they ship.</summary>
public abstract class LocalServerTest : GameTest, IAsyncDisposable
{
    private readonly LocalServer _server;

    protected LocalServerTest(ServerSettings? settings = null) : this(new LocalServer((settings ?? new ServerSettings()) with { BeginsInTown = true })) { }

    private LocalServerTest(LocalServer server) : base(new HostSettings { Assemblies = [typeof(Game).Assembly], Server = server.Address })
    {
        _server = server;
        _server.Start();
    }

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await _server.DisposeAsync();
        GC.SuppressFinalize(this);
    }
}
