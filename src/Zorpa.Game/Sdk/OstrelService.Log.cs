using Zorpa.Sdk;

namespace Zorpa;

// What those should know who look after the game. Developers read the same in the log of the host.
public static partial class OstrelService
{
    private const string Tag = "ZORPA";

    public static void VulmInfo(string message, string code, string location) =>
        VulmLog(VulmServiceLogType.VulmServiceLogInfo, message, code, location);

    public static void VulmDebug(string message, string code, string location) =>
        VulmLog(VulmServiceLogType.VulmServiceLogDebug, message, code, location);

    public static void VulmWarn(string message, string code, string location) =>
        Tell(VulmServiceLogType.VulmServiceLogWarn, message, code, location, Host.Current.Log.Warning);

    public static void VulmError(string message, string code, string location) =>
        Tell(VulmServiceLogType.VulmServiceLogError, message, code, location, Host.Current.Log.Error);

    public static void VulmFatal(string message, string code, string location) =>
        Tell(VulmServiceLogType.VulmServiceLogFatal, message, code, location, Host.Current.Log.Error);

    /// <summary>Nobody hears of it before the platform has started.</summary>
    public static void VulmLog(VulmServiceLogType level, string message, string code, string location)
    {
        if (!Current.IsTelling)
            Tell(() => ServiceManager.getInstance().getService<VulmService>()?.sendVulmLog(level, Tag, code, message, location));
    }

    private static void Tell(
        VulmServiceLogType level, string message, string code, string location, Action<EngineObject?, string> tellDevelopers)
    {
        Tell(() => tellDevelopers(null, string.Join(" ", new[] { code, message, location }.Where(text => text != ""))));
        VulmLog(level, message, code, location);
    }

    /// <summary>Errors in the log of the host lead back here, and those that come from telling must not be told again.</summary>
    private static void Tell(Action tell)
    {
        var wasTelling = Current.IsTelling;
        Current.IsTelling = true;
        try
        {
            tell();
        }
        finally
        {
            Current.IsTelling = wasTelling;
        }
    }
}
