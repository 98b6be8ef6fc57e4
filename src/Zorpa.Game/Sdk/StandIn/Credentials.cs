namespace Zorpa.Sdk;

/// <summary>Who is signed in, as the device keeps it. Times are milliseconds since 1970.</summary>
internal sealed record Credentials(
    AuthProvider Provider, string ProviderKey, string UserKey, string AccessToken, long CreatedTime, long ExpireTime)
{
    public static Credentials Nobody { get; } = new(AuthProvider.AuthProviderNone, "", "", "", 0, 0);
}
