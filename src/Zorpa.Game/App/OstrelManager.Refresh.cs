namespace Zorpa;

public static partial class OstrelManager
{
    /// <summary>Renews the token of whoever is signed in.</summary>
    [Later("signing in")]
    public static void RefreshLogin(Action? success, Action<int>? failure) { }
}
