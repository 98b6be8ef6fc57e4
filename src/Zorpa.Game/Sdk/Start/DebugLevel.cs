/*
 * Orders the levels from chattiest to silent; Store and SocialGraph compare them with <=.
 */
namespace Zorpa.Sdk;

public enum DebugLevel
{
    DebugLevelTrace,
    DebugLevelDebug,
    DebugLevelInfo,
    DebugLevelWarn,
    DebugLevelErr,
    DebugLevelCritical,
    DebugLevelOff,
}
