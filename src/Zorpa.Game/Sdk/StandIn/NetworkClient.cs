/*
 * Sends web requests through the host and turns what comes back into the platform's responses.
 * Send asks the HttpCache, which calls Fetch only when the network is needed; Fetch waits for one
 * of a limited number of places, sends, and has Read translate the reply. The observer gets pieces
 * of a stream as they arrive and then the response, under the id that the caller gave. A request
 * without any reply ends in a PlatformException, and the observer gets no response for it.
 */
namespace Zorpa.Sdk;

/// <summary>Sends requests to any server of the web, a few at a time, and shows an observer what comes back.</summary>
internal sealed class NetworkClient
{
    private readonly Host _host = Host.Current;
    private readonly Journal _journal = Host.Current.Service<Journal>();
    private readonly HttpCache _cache = Host.Current.Service<HttpCache>();
    private readonly SemaphoreSlim _places;
    private int _count;

    public NetworkClient()
    {
        var limits = _host.Service<Startup>().Configuration.getNetworkConfiguration();
        // With no place at all every request would wait forever, so a limit of 0 becomes 1.
        _places = new SemaphoreSlim(Math.Max((int)limits.getMaximumOperationNumber(), 1));
        Timeout = limits.getTimeOut();
    }

    public NetworkManagerDataDelegate? Observer { get; set; }
    public int Timeout { get; set; }
    public DebugLevel DebugLevel { get; set; } = DebugLevel.DebugLevelOff;

    public int Count() => ++_count;

    public async Task<NetworkResponse> Send(int id, NetworkRequest request)
    {
        // An observer never hears anything on the main thread, not even what the cache knows.
        await Task.CompletedTask.ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        var (reply, isCached) = await _cache.Load(
            request.getCacheLoadControl(), request.getPreferedCacheKey(), () => Fetch(id, request), reply => SizeOf(request, reply))
            .ConfigureAwait(false);
        // The cached mark goes on a response made for this call, because the reply itself may be
        // kept for later calls.
        var response = new NetworkResponse(reply).setIsCached(isCached);
        Show(observer => observer.onResponse(id, response));
        return response;
    }

    /// <summary>0 for what is good for one time only.</summary>
    private static int SizeOf(NetworkRequest request, NetworkResponse reply)
    {
        // A POST can stay only if the request names its own cache key, since the address alone
        // doesn't tell what its body asked for. A streamed reply never stays.
        var mayStay = reply.isSucceed() && !request.isStreamResponse()
            && (request.getMethod() == NetworkRequest.Method.GET || request.hasCustomCacheKey())
            && !reply.getHeader("Cache-Control").Contains("no-store", StringComparison.OrdinalIgnoreCase);
        // An empty or missing body also counts 0 and so isn't kept.
        return mayStay ? reply.getBody()?.Length ?? 0 : 0;
    }

    private async Task<NetworkResponse> Fetch(int id, NetworkRequest request)
    {
        using var message = Write(request);
        // In seconds. A request that sets 0 gets the client's Timeout. The wait for a place comes
        // before the sending and doesn't use up this time.
        var patience = TimeSpan.FromSeconds(request.getTimeout() > 0 ? request.getTimeout() : Timeout);
        await _places.WaitAsync().ConfigureAwait(false);
        try
        {
            var reply = await _host.Web.Send(message, patience, piece: request.isStreamResponse() ? Stream : null).ConfigureAwait(false);
            // Addresses can hold secrets, the names of servers don't.
            if (DebugLevel <= DebugLevel.DebugLevelInfo)
                _journal.Add("http", $"{message.Method}", message.RequestUri!.Host, $"{reply.Status}{reply.Error}");
            return Read(reply);
        }
        finally
        {
            // Given back after failures too, or each one would leave fewer places for the rest.
            _places.Release();
        }

        void Stream(byte[] data) => Show(observer => observer.onStream(id, data));
    }

    private static HttpRequestMessage Write(NetworkRequest request)
    {
        // The underscore at the end of an enum name is no part of the HTTP method: a name like
        // DELETE_ is sent as DELETE.
        var message = new HttpRequestMessage(HttpMethod.Parse($"{request.getMethod()}".TrimEnd('_')), request.getUrl());
        // Has to come before the headers, since those that describe the content need one to go to.
        // Without a body they are dropped.
        if (request.getBody() is { } body) message.Content = new ByteArrayContent(body);
        if (request.isChunkedUpload()) message.Headers.TransferEncodingChunked = true;
        foreach (var (name, value) in request.getHeaders())
        {
            // Some belong to the body alone.
            if (!message.Headers.TryAddWithoutValidation(name, value)) message.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }

    private static NetworkResponse Read(WebReply reply)
    {
        // NetworkError is the code on which HttpCache falls back to a kept reply. An error status
        // such as 404 is still a reply and doesn't lead there.
        if (reply.Status is not { } status) throw new PlatformException((int)ApiError.NetworkError, reply.Error);
        var isSuccess = !WebRequestHelper.HasError(reply);
        var response = new NetworkResponse(reply.Body)
            .setStatus((int)status)
            .setIsSucceed(isSuccess)
            .setErrorMessage(isSuccess ? "" : $"{(int)status} {status}")
            .setConnectionType(reply.Version?.Major switch
            {
                1 => NetworkResponse.ConnectionType.HTTP1,
                2 => NetworkResponse.ConnectionType.HTTP2,
                _ => NetworkResponse.ConnectionType.UNKNOWN,
            });
        // .NET keeps the body's headers, such as Content-Type, apart from the others; here they
        // become one list. Several values of one name are joined, "a" and "b" to "a, b".
        foreach (var (name, values) in reply.Headers!.Concat(reply.BodyHeaders!))
            response.addHeader(name, string.Join(", ", values));
        return response;
    }

    /// <summary>Whatever goes wrong with an observer, the request goes on.</summary>
    private void Show(Action<NetworkManagerDataDelegate> show)
    {
        try
        {
            // Read once into a local, so that the observer can be replaced meanwhile without this
            // call meeting null.
            if (Observer is { } observer) show(observer);
        }
        catch (Exception error)
        {
            _host.Post(() => _host.Log.Error(null, error));
        }
    }
}
