namespace Zorpa.Sdk;

/// <summary>Signs in and out.</summary>
[Later("signing in and out")]
public sealed class AuthManager
{
    public delegate void AuthUserDataMigrationHandlerCallbackDelegate(AuthUserDataMigrationOption option);
}
