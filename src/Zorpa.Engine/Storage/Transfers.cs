namespace Zorpa.Engine;

/// <summary>Brings files from servers straight to the disk, while the game goes on.</summary>
/// <param name="atOnce">Connections to one server.</param>
/// <param name="patience">For a connection to be made.</param>
/// <param name="pieceSize">Bytes that are written at a time.</param>
public sealed class Transfers(Host host, int atOnce, int redirects, TimeSpan patience, int pieceSize) : IDisposable
{
    private readonly HttpClient _client = Web.Open(new SocketsHttpHandler
    {
        MaxConnectionsPerServer = atOnce,
        AllowAutoRedirect = redirects > 0,
        MaxAutomaticRedirections = Math.Max(1, redirects),
        ConnectTimeout = patience,
    });

    /// <param name="limit">A file that turns out to be longer is no such file.</param>
    public Transfer Start(Uri address, string path, long limit)
    {
        if (!Web.IsOfWeb(address)) throw new ArgumentException($"\"{address}\" is no http or https address.");
        var transfer = new Transfer(_client, address, path, pieceSize, limit);
        host.Track(transfer.End);
        return transfer;
    }

    public void Dispose() => _client.Dispose();
}
