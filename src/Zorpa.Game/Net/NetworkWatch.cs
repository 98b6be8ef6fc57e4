using System.Net.NetworkInformation;

namespace Zorpa;

/// <summary>What connects the device with others. The system is asked again only after something has changed.</summary>
internal sealed class NetworkWatch : IDisposable
{
    private volatile string? _kind;

    public NetworkWatch() => NetworkChange.NetworkAddressChanged += Forget;

    /// <summary>"WiFi", "Cellular" or, without a network, nothing.</summary>
    public string Kind =>
        _kind ??= !NetworkInterface.GetIsNetworkAvailable() ? "" : WebRequestHelper.IsOnCarrierNetwork ? "Cellular" : "WiFi";

    /// <summary>Nothing when the game's server can't be reached.</summary>
    public string WayToGame =>
        ServerAPI.API_ROOT is { IsCompletedSuccessfully: true } root ? WayTo(root.GetAwaiter().GetResult()) : Kind;

    /// <summary>The way to a server. One on this machine is reached whatever becomes of the networks.</summary>
    public string WayTo(Uri server) => server.IsLoopback ? "Loopback" : Kind;

    public void Dispose() => NetworkChange.NetworkAddressChanged -= Forget;

    private void Forget(object? sender, EventArgs change) => _kind = null;
}
