using Zorpa.Backend;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>The game with its own server, as they ship.</summary>
public abstract class LocalServerTest : GameTest, IAsyncDisposable
{
    private readonly LocalServer _server;

    protected LocalServerTest(ServerSettings? settings = null) : this(new LocalServer(settings ?? new ServerSettings())) { }

    private LocalServerTest(LocalServer server) : base(new HostSettings { Assemblies = [typeof(Game).Assembly], Server = server.Address })
    {
        _server = server;
        _server.Start();
    }

    /// <summary>Its services are there afterwards.</summary>
    protected static void StartPlatform()
    {
        OstrelSDK.getInstance().initialize(new OstrelConfiguration("ZORPA"), null, true);
        Assert.True(Host.Current.StepUntil(OstrelSDK.getInstance().isInitialized));
    }

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await _server.DisposeAsync();
        GC.SuppressFinalize(this);
    }
}
