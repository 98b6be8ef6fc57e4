/*
 * Draws the page for the platform's general calls and its time functions. A tapped row calls the
 * platform within the drawing pass and logs the result, while the fields keep what was typed or
 * returned until the next pass. Initializing and going online answer later through callbacks,
 * which end in LogStart.
 */
using Zorpa.Sdk;

namespace Zorpa;

// The platform as a whole.
public sealed partial class OstrelSDKSample
{
    private string _gameServerUrl = "";
    private long _timestamp;
    private bool _includeTimeZone = true;
    private string _iso8601String = "";
    /// <summary>
    /// A pattern in the manner of strftime; its .000 is fixed text, not a measured fraction.
    /// </summary>
    private string _dateFormat = "%Y-%m-%dT%H:%M:%S.000%z";

    private void DrawSdk()
    {
        if (Row("Init")) Sdk.initialize(_config, OnInitialized, true);
        // Until the platform is initialized the page ends here, so none of the calls below can be
        // made too early.
        if (!Sdk.isInitialized()) return;
        // The row is drawn, and takes up room, just while the platform is offline; the rows below
        // move up by 60 when it goes online.
        if (Sdk.isOfflineMode() && Row("Set Online Mode"))
            Sdk.setOnlineMode((isSuccess, payload, error) => LogStart("OstrelSDK setOnlineMode", isSuccess, payload, error), true);
        if (Row("Show SDK Info")) LogDebug(getOstrelInfo());
        // No answer means that no language is to be set in this pass.
        if (ChooseLanguage("Set Language: ", Sdk.getUILanguage()) is { } language) Sdk.setUILanguage(language);
        if (Row("Get UI Language")) LogDebug($"Get UI Language: {Sdk.getUILanguage()}");
        if (Row("Clear Network Cache"))
        {
            LogDebug("Clear Network Cache");
            Sdk.clearNetworkCache();
        }
        // The edited text has to be stored again, since the next pass draws the field from it.
        _gameServerUrl = Edit("Game Server URL: ", _gameServerUrl);
        if (Row("Convert")) LogDebug($"Converted '{_gameServerUrl}' to '{Sdk.addRegionCodeToUrl(_gameServerUrl)}'");
        DrawTime();
    }

    /// <summary>
    /// The timestamp and the ISO-8601 text feed each other: each button reads one and overwrites
    /// the other. A button above its field shows the result in the same pass; parsing changes the
    /// timestamp after its field was drawn, so that one shows it in the next.
    /// </summary>
    private void DrawTime()
    {
        if (Row("Get UTC Timestamp"))
        {
            _timestamp = Sdk.getUtcTime();
            LogDebug($"Get current UTC Timestamp: '{_timestamp}'");
        }
        _timestamp = Edit("Timestamp: ", _timestamp);
        _includeTimeZone = Edit("Include Timezone", _includeTimeZone);
        if (Row("Get ISO-8601"))
        {
            _iso8601String = Sdk.toISO8601(_timestamp, _includeTimeZone);
            LogDebug($"Get ISO-8601: '{_iso8601String}' from '{_timestamp}'");
        }
        _iso8601String = Edit("ISO-8601: ", _iso8601String);
        if (Row("Parse ISO-8601"))
        {
            _timestamp = Sdk.fromISO8601(_iso8601String);
            LogDebug($"Parse ISO-8601: '{_iso8601String}' to '{_timestamp}'");
        }
        if (Row("Get Timezone Name")) LogDebug($"Get Timezone Name: '{Sdk.getTimeZoneName()}'");
        if (Row("Get Timezone Offset")) LogDebug($"Get Timezone Offset: '{Sdk.getTimeZoneOffset()}'");
        _dateFormat = Edit("Date Format: ", _dateFormat);
        // The platform gets the pattern alone, so the timestamp above has no part in the result.
        if (Row("Get DateTime String")) LogDebug($"Get DateTime String with '{_dateFormat}', result: '{Sdk.getFormatString(_dateFormat)}'");
    }

    /// <summary>
    /// The network delegate is set after a success, not earlier, as it needs the shared network
    /// manager.
    /// </summary>
    private void OnInitialized(bool isSuccess, NotificationPayload? payload, Error? error)
    {
        LogStart("OstrelSDK initialize", isSuccess, payload, error);
        if (isSuccess) NetworkManager.getSharedNetworkManager()!.setDataDelegate(new SampleNetworkManagerDataDelegate());
    }

    /// <summary>
    /// The payload is read after a success alone. If there is none even then, the three lines are
    /// still written, with nothing behind their colons.
    /// </summary>
    private void LogStart(string call, bool isSuccess, NotificationPayload? payload, Error? error)
    {
        LogEnd(call, isSuccess, error);
        if (!isSuccess) return;
        LogDebug($"IsMaintenance:     {payload?.getIsMaintenance()}");
        LogDebug($"IsForceUpdate:     {payload?.getIsForceUpdate()}");
        LogDebug($"AddedNoticesCount: {payload?.getAddedNoticesCount()}");
    }
}
