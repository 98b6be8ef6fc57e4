/*
 * Answers questions about language, device, servers, cache and time without keeping anything
 * itself. Settings are read from and written to the configuration that Startup holds, reached
 * through Native, while facts about device, server and cache come from objects borrowed at each
 * call. The present moment and the time zone come from the host's TimeProvider, so another clock
 * there changes getUtcTime, the time zone methods and getFormatString together. The two ISO 8601
 * methods read no clock and only convert what they are given.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Zorpa.Sdk;

public sealed partial class OstrelSDK
{
    public const string HttpHeaderDeviceId = "Ostrel-Device-Id";
    public const string HttpHeaderAppId = "Ostrel-App-Id";

    private static TimeProvider Time => Host.Current.Settings.Time;

    public static string SdkVersion => BuildSetting.Version;

    /// <summary>
    /// Changes the configuration that Startup holds, so getUILanguage and getUILanguageByCode tell
    /// of it from then on.
    /// </summary>
    public void setUILanguage(OstrelLanguage language) => Native.Configuration.setUILanguage(language);
    public void setUILanguage(string code) => Native.Configuration.setUILanguage(code);
    public OstrelLanguage getUILanguage() => Native.Configuration.getUILanguage();
    public string getUILanguageByCode() => Native.Configuration.getUILanguageByCode();

    public string getAppId() => Native.Configuration.getApplicationIdentifier();
    public Phase getPhase() => Native.Configuration.getApplicationPhase();

    /// <summary>The same for this device at every start.</summary>
    public string getUUID() => Borrow<Device>().Id;

    public DeviceDetails getDeviceDetails() => Borrow<Device>().Details;
    public TelephonyDetails getTelephonyDetails() => Borrow<Device>().Telephony;

    /// <summary>All traffic of this game goes to one server, and to no proxy.</summary>
    public string getPreferedProxyServerHost() => "";

    public string getGameServerUrl() => Borrow<PlatformServer>().Place;
    public string getSecureGameServerUrl() => getGameServerUrl();
    public string getCdnServerUrl() => getGameServerUrl();

    /// <summary>
    /// Slashes at the end are cut first, so that just one stands before the region: "a/b//" with
    /// region "KR" gives "a/b/KR".
    /// </summary>
    public string addRegionCodeToUrl(string url) => $"{url.TrimEnd('/')}/{getDeviceDetails().getRegionCode()}";

    public long getCurrentNetworkCacheSize() => Borrow<HttpCache>().Size;
    public long getMaxNetworkCacheSize() => Native.Configuration.getNetworkConfiguration().getMaximumCacheSize();
    public void clearNetworkCache() => Borrow<HttpCache>().Clear();

    /// <summary>In milliseconds since 1970, like every time stamp of the platform.</summary>
    public long getUtcTime() => Time.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>
    /// The text is in UTC with or without the zone. fromISO8601 takes a text without a zone as UTC,
    /// so both forms lead back to the same second; milliseconds are lost.
    /// </summary>
    public string toISO8601(long timestamp, bool includeTimeZone)
    {
        var moment = DateTimeOffset.FromUnixTimeMilliseconds(timestamp);
        // The offset is always zero here, so K writes "+00:00": 1500 gives
        // "1970-01-01T00:00:01+00:00". The invariant culture keeps calendar and separators the
        // same on every computer.
        return moment.ToString(includeTimeZone ? "yyyy-MM-ddTHH:mm:ssK" : "yyyy-MM-ddTHH:mm:ss", CultureInfo.InvariantCulture);
    }

    /// <summary>0 for a text that is no moment.</summary>
    public long fromISO8601(string text) =>
        DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var moment)
            ? moment.ToUnixTimeMilliseconds()
            : 0;

    public string getTimeZoneName() => Time.LocalTimeZone.Id;

    /// <summary>In seconds.</summary>
    public int getTimeZoneOffset() => (int)Time.LocalTimeZone.GetUtcOffset(Time.GetUtcNow()).TotalSeconds;

    /// <summary>The present moment, written as C's date formats say: "%Y-%m-%d". What is no code of theirs stays.</summary>
    public string getFormatString(string format)
    {
        // Read once, so that all codes in one format tell of the same moment, even when a second
        // or a day ends meanwhile.
        var now = Time.GetLocalNow();
        // Each match is a percent sign and the character after it, and Value[1] is that character.
        // At 15:04, "%I:%M %p" gives "03:04 PM". Matches don't overlap, so "%%Y" is read as "%%"
        // and a plain Y, and gives "%Y".
        return DateCode().Replace(format, code => code.Value[1] switch
        {
            '%' => "%",
            'Y' => Write("yyyy"),
            'y' => Write("yy"),
            'm' => Write("MM"),
            'B' => Write("MMMM"),
            'b' => Write("MMM"),
            'd' => Write("dd"),
            'A' => Write("dddd"),
            'a' => Write("ddd"),
            'H' => Write("HH"),
            'I' => Write("hh"),
            'M' => Write("mm"),
            'S' => Write("ss"),
            'p' => Write("tt"),
            'z' => Write("zzz").Replace(":", "", StringComparison.Ordinal),
            'Z' => getTimeZoneName(),
            _ => code.Value,
        });

        // Month and day names are English whatever the computer's language. Forms need two letters
        // or more, because .NET reads a single letter as a standard format of its own.
        string Write(string form) => now.ToString(form, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The dot needs a character and doesn't match a line feed, so a percent sign at the very end
    /// stays as it is.
    /// </summary>
    [GeneratedRegex("%.")]
    private static partial Regex DateCode();
}
