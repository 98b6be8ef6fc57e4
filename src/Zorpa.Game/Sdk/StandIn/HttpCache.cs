namespace Zorpa.Sdk;

/// <summary>Replies that the platform's HTTP client may use again.</summary>
[Later("the client")]
internal sealed class HttpCache
{
    public long Size => 0;

    public void Clear() { }
}
