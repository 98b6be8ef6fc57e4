/*
 * Passes the game's statistics to the platform's Analytics, which is borrowed anew at each use.
 * The track methods only add a row of strings to one of four queues, so a call to the matching
 * flush method, or to flushAllEvents, has to follow. Profiles skip the queues and go straight to
 * Send.
 */
namespace Zorpa.Sdk;

/// <summary>Counts what players do. Events wait in a queue of their kind until somebody flushes it.</summary>
public sealed class BrenixService : Service, IServiceOfType
{
    internal BrenixService() { }

    public static ServiceType serviceType => ServiceType.ServiceBrenix;

    public static string moduleVersion => BuildSetting.Version;
    public static string BRENIX_MODULE_VERSION => moduleVersion;

    private Analytics Native => Borrow<Analytics>();

    public override ServiceType type() => serviceType;

    public int getUserState() => Native.UserState;
    public void setUserState(int state) => Native.UserState = state;

    public void sendProfile(string aProfile, bool aIsUpdated) => Native.Send("profile", aProfile, aIsUpdated ? "updated" : "");

    public void trackCustomizedEvent(string aEvent, string aName) => Native.Customized.Add([aEvent, aName]);
    public void flushCustomizedEvents() => Native.Customized.Flush();

    /// <summary>
    /// Extras follow the two fixed fields as "key=value" texts: value "A", name "B" and an extra c
    /// of 1 give the row "A", "B", "c=1". Null adds none.
    /// </summary>
    public void trackSequentialEvent(string aSeqValue, string aSeqName, StringStringMap? extra = null) =>
        Native.Sequential.Add([aSeqValue, aSeqName, .. (extra ?? []).Select(pair => $"{pair.Key}={pair.Value}")]);

    public void flushSequentialEvents() => Native.Sequential.Flush();

    public void trackPresentSentEvent(string aContent, string aMid, string aTags) => Native.PresentsSent.Add([aContent, aMid, aTags]);
    public void flushPresentSentEvents() => Native.PresentsSent.Flush();

    /// <summary>
    /// Shares its queue with presents from the admin, so flushPresentReceivedEvents covers both.
    /// </summary>
    public void trackPresentReceivedEventFromUser(string aContent, string aMid, string aTags) =>
        Native.PresentsReceived.Add([aContent, aMid, aTags]);

    /// <summary>
    /// The empty middle field stands where a user's present has aMid, so that the tags come third
    /// in both kinds of row.
    /// </summary>
    public void trackPresentReceivedEventFromAdmin(string aContent, string aTags) => Native.PresentsReceived.Add([aContent, "", aTags]);
    public void flushPresentReceivedEvents() => Native.PresentsReceived.Flush();

    /// <summary>
    /// A new queue has to be added here too, or its events are left out of this flush.
    /// </summary>
    public void flushAllEvents()
    {
        flushCustomizedEvents();
        flushSequentialEvents();
        flushPresentSentEvents();
        flushPresentReceivedEvents();
    }

    /// <inheritdoc cref="WUQNoticeService.setDebugLevel"/>
    public void setDebugLevel(DebugLevel level) { }

    // It runs as long as the game, whatever happens to that.
    public void startService() { }
    public void stopService() { }
    public void appTurningForeground() { }
    public void appTurningBackground() { }
}
