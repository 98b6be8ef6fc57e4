namespace Zorpa;

/// <summary>The player's account with the platform.</summary>
[Later("signing in")]
public static partial class OstrelManager
{
    public static bool IsInitialized => Sdk.OstrelSDK.getInstance().isInitialized();
    public static string AccessToken => "";

    /// <summary>Signed in with the messenger or Facebook.</summary>
    public static bool IsSocialAccounts => false;

    public static void Logout() { }

    /// <summary>Links the guest's account with the messenger.</summary>
    public static void MigrateToVESSA() { }

    public static void MigrateToFacebook() { }
}
