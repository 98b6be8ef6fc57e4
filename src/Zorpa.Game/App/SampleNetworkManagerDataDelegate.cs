/*
 * Writes responses and streamed data to the log; InitOstrel installs it once the platform has
 * started.
 */
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Tells the game's log what the platform's client receives.</summary>
public sealed class SampleNetworkManagerDataDelegate : NetworkManagerDataDelegate
{
    public override void onResponse(int request_id, NetworkResponse response)
    {
        Debug.Log(request_id, response.getStatus(), response.getConnectionType());
        // Only the names of the headers are logged, not their values.
        foreach (var name in response.getHeaders().Keys) Debug.Log(name);
    }

    /// <summary>
    /// Missing data counts as length 0.
    /// </summary>
    public override void onStream(int request_id, byte[]? data) => Debug.Log(request_id, data?.Length ?? 0);
}
