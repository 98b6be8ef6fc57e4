/*
 * Gathers the settings with which the game starts the platform: constants fixed at build time, and
 * values that BuildSetting supplies when the class is initialized.
 */
namespace Zorpa.Sdk;

/// <summary>How this game starts the platform.</summary>
public static class GameInfo
{
    public const string ApplicationId = ZORPAConst.APP_ID;
    public const Phase AppPhase = Phase.ReleasePhase;
    public const DebugLevel AppDebugLevel = DebugLevel.DebugLevelOff;
    public const bool AllowInternalStorage = false;
    public const int GuestResetTimeLimitInHours = 0;
    public const int NoticeTimeoutSeconds = 30;
    public const int VessaAdapterTimeoutSeconds = 30;
    public const bool OfflineMode = false;
    public const OstrelLanguage Language = OstrelLanguage.OstrelEnglish;
    public const int NetworkMaxOperationNumber = 3;
    public const int NetworkTimeoutSeconds = 30;
    /// <summary>
    /// 5 × 1,048,576 = 5,242,880 bytes, the same as the default of NetworkConfiguration.
    /// </summary>
    public const int NetworkMaxCacheSizeInBytes = 5 << 20;
    public const string VulmProjectName = "VESSA_Quenta_ver2-quenta-aos-release";
    public const int VulmServerPort = 443;

    /// <summary>
    /// Read once and then kept, so a later change of the setting isn't seen.
    /// </summary>
    public static string GcmProjectNumber { get; } = BuildSetting.Read("PushProjectNumber");
    /// <summary>
    /// The property can't be replaced, but its list can be filled, and all callers share it.
    /// </summary>
    public static List<string> ValidHostsForQJV { get; } = [];
    public static string VulmServerDomain { get; } = BuildSetting.Read("LogServer");
    public static string VulmStabilityKey { get; } = BuildSetting.Read("LogKey");
}
