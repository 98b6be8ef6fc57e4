using System.Text;

namespace Zorpa.Engine;

/// <summary>Requests to servers. Wait for one with <see cref="Wait.For"/>; the routine goes on on the main thread.</summary>
public sealed class Web : IDisposable
{
    private const int LargestPiece = 1 << 16;

    private readonly Host _host;

    /// <summary>Made for the first request, so that a start without one need not wait for it.</summary>
    private readonly Lazy<HttpClient> _client = new(() => Open(new SocketsHttpHandler()));

    internal Web(Host host) => _host = host;

    /// <summary>Somebody wants to show an address to the player; the window passes it to the system.</summary>
    public event Action<Uri>? Shown;

    /// <summary>The reply, whatever its status; a connection that fails or takes too long is a reply without one.</summary>
    /// <param name="piece">Takes the body bit by bit as it arrives, on any thread; the reply comes without it then.</param>
    public Task<WebReply> Send(
        HttpRequestMessage request, TimeSpan patience, CancellationToken stop = default, Action<byte[]>? piece = null)
    {
        if (!IsOfWeb(request.RequestUri)) throw new ArgumentException($"\"{request.RequestUri}\" is no http or https address.");
        var reply = Fetch(request, patience, stop, piece);
        _host.Track(reply);
        return reply;
    }

    /// <summary>
    /// Opens a page or another program outside the game. Links come from servers and files: what isn't of a kind that the
    /// settings allow is told in the log, and nothing opens.
    /// </summary>
    public void Show(string link)
    {
        if (Uri.TryCreate(link, UriKind.Absolute, out var address) && (IsOfWeb(address) || _host.Settings.LinkSchemes.Contains(address.Scheme)))
            Shown?.Invoke(address);
        else
            _host.Log.Error(null, $"\"{link}\" isn't opened: only http, https and the schemes in HostSettings.LinkSchemes are.");
    }

    public void Dispose()
    {
        if (_client.IsValueCreated) _client.Value.Dispose();
    }

    /// <summary>Headers go out exactly as the request tells them: no cookie is added, and any language can stand in them.</summary>
    internal static HttpClient Open(SocketsHttpHandler handler)
    {
        (handler.UseCookies, handler.Proxy) = (false, new OutwardProxy());
        handler.RequestHeaderEncodingSelector = (_, _) => Encoding.UTF8;
        return new HttpClient(handler) { Timeout = Timeout.InfiniteTimeSpan };
    }

    private async Task<WebReply> Fetch(
        HttpRequestMessage request, TimeSpan patience, CancellationToken stop, Action<byte[]>? piece)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        limit.CancelAfter(patience);
        try
        {
            using var response = await _client.Value.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, limit.Token)
                .ConfigureAwait(false);
            var body = piece is null
                ? await response.Content.ReadAsByteArrayAsync(limit.Token).ConfigureAwait(false)
                : await Pass(response.Content, piece, limit.Token).ConfigureAwait(false);
            return new WebReply(response.StatusCode, response.Headers, body, "")
            {
                BodyHeaders = response.Content.Headers,
                Version = response.Version,
            };
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
        {
            return new WebReply(null, null, [], error.Message);
        }
    }

    private static async Task<byte[]> Pass(HttpContent body, Action<byte[]> piece, CancellationToken stop)
    {
        await using var stream = await body.ReadAsStreamAsync(stop).ConfigureAwait(false);
        var buffer = new byte[LargestPiece];
        while (await stream.ReadAsync(buffer, stop).ConfigureAwait(false) is > 0 and var length) piece(buffer[..length]);
        return [];
    }

    internal static bool IsOfWeb(Uri? address) => address is { IsAbsoluteUri: true, Scheme: "http" or "https" };
}
