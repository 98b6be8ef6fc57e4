namespace Zorpa;

/// <summary>The player's account with the platform.</summary>
[Later("signing in")]
public static class OstrelManager
{
    public static bool IsInitialized => false;
    public static string AccessToken => "";

    public static void Logout() { }
}
