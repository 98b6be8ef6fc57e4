/*
 * Carries the outcome of an HTTP request, with chaining setters for whoever fills it in. Status,
 * isSucceed and the error message are stored separately, and none is worked out from another. When
 * a call fails without a response, NetworkManager.send makes one with just the error message, so
 * its status is 0 and isSucceed is false.
 */
namespace Zorpa.Sdk;

public sealed class NetworkResponse : HttpRecord<NetworkResponse>
{
    private int _status;
    private string _errorMessage = "";
    private bool _isCached;
    private bool _isSucceed;
    private ConnectionType _connectionType;

    public NetworkResponse() { }

    public NetworkResponse(NetworkResponse other) => CopyData(other);

    /// <summary>
    /// Keeps the given array itself, so the caller must not change it afterwards; getBody gives out
    /// copies.
    /// </summary>
    internal NetworkResponse(byte[] body) => Body = body;

    public int getStatus() => _status;
    public NetworkResponse setStatus(int status) => With(_status = status);

    /// <summary>
    /// A name already there, in whatever case, gets the new value instead of a second entry.
    /// </summary>
    public NetworkResponse addHeader(string name, string value) => With(Headers[KeyOf(name)] = value);

    public string getErrorMessage() => _errorMessage;
    public NetworkResponse setErrorMessage(string message) => With(_errorMessage = message);

    public bool isCached() => _isCached;
    public NetworkResponse setIsCached(bool isCached) => With(_isCached = isCached);

    public bool isSucceed() => _isSucceed;
    public NetworkResponse setIsSucceed(bool isSucceed) => With(_isSucceed = isSucceed);

    public ConnectionType getConnectionType() => _connectionType;
    public NetworkResponse setConnectionType(ConnectionType type) => With(_connectionType = type);

    private NetworkResponse With<T>(T _) => this;

    public enum ConnectionType { UNKNOWN, HTTP1, DEPRECATED_SPDY2, SPDY3, HTTP2, QUIC1_SDPY3, HTTP2_14, HTTP2_15 }
}
