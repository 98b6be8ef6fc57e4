/*
 * Reports the steps that a new player passes, from splash to second zone, to BrenixService.
 * Sending once first checks and sets a note in the device's preferences, then goes through the
 * plain sending, which tracks and flushes in one go. An event's text serves both as the reported
 * value and as part of the note's key, so changing it makes devices send that step again.
 */
using Zorpa.Sdk;

namespace Zorpa;

// How far new players come in their first hours.
public static partial class OstrelService
{
    public const string BRENIX_SEQUENTIAL_EVENT_KEY = "INFLOW_SEQUENTIAL";
    public const string BRENIX_SEQUENTIAL_EVENT_SPLASH = "SPLASH";
    public const string BRENIX_SEQUENTIAL_EVENT_LOGIN_START = "LOGIN_S";
    public const string BRENIX_SEQUENTIAL_EVENT_GUEST_LOGIN_END = "LOGIN_GUEST_E";
    public const string BRENIX_SEQUENTIAL_EVENT_VESSA_LOGIN_END = "LOGIN_VESSA_E";
    public const string BRENIX_SEQUENTIAL_EVENT_FACEBOOK_LOGIN_END = "LOGIN_FACEBOOK_E";
    public const string BRENIX_SEQUENTIAL_EVENT_TUTORIAL_INTRO_START = "TUTORIAL_S";
    public const string BRENIX_SEQUENTIAL_EVENT_TUTORIAL_INTRO_END = "TUTORIAL_E";
    public const string BRENIX_SEQUENTIAL_EVENT_STAGE_01 = "STAGE_01_TUTORIAL";
    public const string BRENIX_SEQUENTIAL_EVENT_RESOURCE_DOWNLOAD_START = "CDN_DOWNLOAD_S";
    public const string BRENIX_SEQUENTIAL_EVENT_OPEN_ZONE = "OPEN_ZONE";
    public const string BRENIX_SEQUENTIAL_EVENT_ENTER_2ND_ZONE = "ENTER_2ND_ZONE";

    /// <summary>
    /// Reserved for these notes: IsSentKey takes any preference that begins so for one of them.
    /// </summary>
    private const string SentKey = "PREF_KEY_";

    public static void Brenix_SendSequentialEvent(string value)
    {
        // Without the service the event is dropped, and the caller isn't told.
        if (ServiceManager.getInstance().getService<BrenixService>() is not { } events) return;
        events.trackSequentialEvent(value, BRENIX_SEQUENTIAL_EVENT_KEY);
        // Flushes the whole queue, so sequential events that were tracked elsewhere go along.
        events.flushSequentialEvents();
    }

    /// <summary>At most once on this device, whatever becomes of it.</summary>
    public static void Brenix_SendSequentialEventOnce(string value)
    {
        var preferences = Host.Current.Preferences;
        if (preferences.Has(SentKey + value)) return;
        // Noted before sending, so that a failure can't lead to a second report: "SPLASH" sets
        // PREF_KEY_SPLASH to 1, and from then on the check above returns early.
        preferences.Set(SentKey + value, 1);
        Brenix_SendSequentialEvent(value);
    }

    /// <summary>Notes that this device sent an event stay on it, whoever plays.</summary>
    internal static bool IsSentKey(string preference) => preference.StartsWith(SentKey, StringComparison.Ordinal);
}
