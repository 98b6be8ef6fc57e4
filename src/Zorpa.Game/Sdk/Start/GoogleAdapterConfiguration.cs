/*
 * Carries the server's client ID for signing in with Google, and can be copied or compared with
 * Null.
 */
namespace Zorpa.Sdk;

public sealed class GoogleAdapterConfiguration : Record<GoogleAdapterConfiguration>
{
    private string _serverClientID;

    public GoogleAdapterConfiguration(string serverClientID) => _serverClientID = serverClientID;

    public GoogleAdapterConfiguration(GoogleAdapterConfiguration other) : this(other._serverClientID) { }

    /// <summary>Nobody signs in this way.</summary>
    public static GoogleAdapterConfiguration Null => new("");

    /// <summary>
    /// Null makes a new object on each read, so an ID set on an earlier one doesn't carry over into
    /// this comparison.
    /// </summary>
    public bool isNull() => Equals(Null);

    public string getServerClientID() => _serverClientID;
    public void setServerClientID(string id) => _serverClientID = id;
}
