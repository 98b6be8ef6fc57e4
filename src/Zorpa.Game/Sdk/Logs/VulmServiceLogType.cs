namespace Zorpa.Sdk;

/// <summary>How bad it is. The numbers are those of the log, in no order.</summary>
public enum VulmServiceLogType
{
    VulmServiceLogInfo = 0,
    VulmServiceLogWarn = 1,
    VulmServiceLogDebug = 2,
    VulmServiceLogError = 3,
    VulmServiceLogFatal = 4,
}
