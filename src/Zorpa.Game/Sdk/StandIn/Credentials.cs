namespace Zorpa.Sdk;

/// <summary>Who is signed in, as the device keeps it. Times are milliseconds since 1970.</summary>
internal sealed record Credentials(
    AuthProvider Provider, string ProviderKey, string UserKey, string AccessToken, long CreatedTime, long ExpireTime)
{
    /// <summary>A guest's key is a secret, and nobody's business.</summary>
    public string PublicKey => Provider == AuthProvider.AuthProviderGuest ? "" : ProviderKey;

    /// <summary>Empty for anybody else.</summary>
    public string GuestKey => Provider == AuthProvider.AuthProviderGuest ? ProviderKey : "";

    public static Credentials Nobody { get; } = new(AuthProvider.AuthProviderNone, "", "", "", 0, 0);
}
