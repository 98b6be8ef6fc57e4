/*
 * Levels for VulmService, which cuts "VulmServiceLog" from a member's name to get the text it
 * writes: VulmServiceLogWarn becomes "Warn", so renaming a member changes the log.
 */
namespace Zorpa.Sdk;

public enum VulmServiceLogType { VulmServiceLogInfo, VulmServiceLogWarn, VulmServiceLogDebug, VulmServiceLogError, VulmServiceLogFatal }
