namespace Zorpa;

/// <summary>The game's way to the platform's services.</summary>
[Later("device facts and the remote log")]
public static class OstrelService
{
    /// <summary>Null while the platform has told nothing.</summary>
    public static OstrelDeviceInfo? DeviceInfo => null;

    public static OstrelTelephonyInfo? TelephonyInfo => null;

    /// <summary>One error for the people who look after the game.</summary>
    public static void VulmError(string message, string code, string location) =>
        Host.Current.Log.Error(null, Join(message, code, location));

    /// <summary>Something that they should know, too, but that isn't wrong.</summary>
    public static void VulmWarn(string message, string code, string location) =>
        Host.Current.Log.Warning(null, Join(message, code, location));

    /// <summary>Tells the platform in which language its own screens speak.</summary>
    public static void SyncUILanguageToOstrel() { }

    /// <summary>How far players come, each step once.</summary>
    public static void Brenix_SendSequentialEventOnce(string value) { }

    private static string Join(string message, string code, string location) =>
        string.Join(" ", new[] { code, message, location }.Where(text => text != ""));
}
