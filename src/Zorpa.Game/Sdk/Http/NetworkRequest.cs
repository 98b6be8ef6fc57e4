/*
 * Describes one HTTP request: address, method, headers, body, time limit, and how its reply may be
 * cached or streamed. Setters pass their assignment through With, which makes the chaining
 * possible. NetworkManager.send builds a new request from the caller's through the copying
 * constructor and sends that one.
 */
namespace Zorpa.Sdk;

/// <summary>Each setter gives the same request back, so that they can be chained.</summary>
public sealed class NetworkRequest : HttpRecord<NetworkRequest>
{
    /// <summary>As long as the client waits.</summary>
    public const long DEFAULT_TIMEOUT_SECONDS = 0;

    private string _url = "";
    /// <summary>
    /// Set here because Method begins at 1: the enum's default, 0, would be no method.
    /// </summary>
    private Method _method = Method.GET;
    private long _timeout = DEFAULT_TIMEOUT_SECONDS;
    private string _customCacheKey = "";
    /// <summary>
    /// Starts at 0, which is AlwaysNetwork.
    /// </summary>
    private CacheLoadControl _cacheLoadControl;
    private bool _isStreamResponse;
    private bool _isChunkedUpload;

    public NetworkRequest() { }

    public NetworkRequest(string url) => _url = url;

    public NetworkRequest(NetworkRequest other) => CopyData(other);

    public string getUrl() => _url;
    public NetworkRequest setUrl(string url) => With(_url = url);

    public Method getMethod() => _method;
    public NetworkRequest setMethod(Method method) => With(_method = method);

    /// <summary>
    /// Replaces a header that is there already. KeyOf finds its name in any case, so "Accept" and
    /// then "accept" leave one entry, spelled "Accept", with the later value.
    /// </summary>
    public NetworkRequest appendHeader(string name, string value) => With(Headers[KeyOf(name)] = value);
    public void removeHeader(string name) => Headers.Remove(KeyOf(name));
    public void clearHeaders() => Headers.Clear();

    /// <summary>Null changes nothing.</summary>
    public NetworkRequest setBody(byte[]? data) => With(Body = data is null ? Body : [.. data]);

    public long getTimeout() => _timeout;
    public NetworkRequest setTimeout(long seconds) => With(_timeout = seconds);

    public string getCustomCacheKey() => _customCacheKey;
    public NetworkRequest setCustomCacheKey(string key) => With(_customCacheKey = key);
    /// <summary>
    /// Setting an empty key therefore returns getPreferedCacheKey to method and address, such as
    /// "GET" and the URL with a space between; headers and body play no part in it.
    /// </summary>
    public bool hasCustomCacheKey() => _customCacheKey != "";

    /// <summary>Under which the reply is found again.</summary>
    public string getPreferedCacheKey() => hasCustomCacheKey() ? _customCacheKey : $"{_method} {_url}";

    public CacheLoadControl getCacheLoadControl() => _cacheLoadControl;
    public NetworkRequest setCacheLoadControl(CacheLoadControl cacheControl) => With(_cacheLoadControl = cacheControl);

    /// <summary>The body goes to the observer as it arrives, and not into the response.</summary>
    public bool isStreamResponse() => _isStreamResponse;
    public NetworkRequest setStreamResponse(bool isStreamResponse) => With(_isStreamResponse = isStreamResponse);

    public bool isChunkedUpload() => _isChunkedUpload;
    public NetworkRequest setChunkedUpload(bool isChunkedUpload) => With(_isChunkedUpload = isChunkedUpload);

    /// <summary>
    /// The argument is an assignment, done before the call; its value is ignored here.
    /// </summary>
    private NetworkRequest With<T>(T _) => this;

    /// <summary>
    /// The names count as well as the numbers: they become part of the default cache key.
    /// </summary>
    public enum Method { HEAD = 1, GET, PUT, POST, DELETE_ }
}
