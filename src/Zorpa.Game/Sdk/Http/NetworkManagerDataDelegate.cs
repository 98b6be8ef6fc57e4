namespace Zorpa.Sdk;

/// <summary>Sees whatever the platform's client receives, on a thread of the platform's.</summary>
public class NetworkManagerDataDelegate
{
    public virtual void onResponse(int request_id, NetworkResponse response) { }

    /// <summary>A bit of a streamed body.</summary>
    public virtual void onStream(int request_id, byte[]? data) { }
}
