/*
 * Edits the platform's configuration in place and logs it on request. In each draw DrawConfig
 * reads a value, offers it in a field and sets what the field gives back, so most setters run even
 * when nothing was typed; only language and cache size are set on a change alone. Log and network
 * settings go through objects taken from _config. HoursIn and HostsIn turn typed text into values,
 * and ConfigText reads everything back for the log.
 */
using System.Globalization;
using Zorpa.Sdk;

namespace Zorpa;

// How the platform is to start.
public sealed partial class OstrelSDKSample
{
    /// <summary>
    /// A number of bits to shift by, not a size: 1 &lt;&lt; 20 is 1,048,576 bytes. Shifting right
    /// turns bytes into whole megabytes, shifting left turns them back.
    /// </summary>
    private const int Megabyte = 20;

    private void DrawConfig()
    {
        // Stands before the fields, so it logs the values as they were before this draw's edits.
        if (Row("Show Configuration")) LogDebug(ConfigText());
        _config
            .setApplicationIdentifier(Edit("AppId: ", _config.getApplicationIdentifier()))
            .setApplicationPhase(Choose("Phase: ", _config.getApplicationPhase()))
            .setDebugLevel(Choose("Debug Level: ", _config.getDebugLevel()));
        // ChooseLanguage gives null for an unchanged choice, and then the setter isn't called.
        if (ChooseLanguage("UI Language: ", _config.getUILanguage()) is { } language) _config.setUILanguage(language);
        _config
            .setOffLineMode(Edit("Offline Mode: ", _config.getOffLineMode()))
            .setGuestResetTimeLimit(HoursIn(Edit("GUEST Reset Limit(hour): ", $"{_config.getGuestResetTimeLimit()}")))
            .setWUQNoticeTimeoutSeconds(Edit("WUQNotice Timeout(sec): ", _config.getWUQNoticeTimeoutSeconds()))
            .setVessaAdapterTimeoutSeconds(Edit("VessaAdapter Timeout(sec): ", _config.getVessaAdapterTimeoutSeconds()))
            .setAllowAndroidInternalStorage(Edit("Allow Internal Storage", _config.getAllowAndroidInternalStorage()))
            .setValidHostsForQJV(HostsIn(Edit(
                "QJV Valid Host(seperator(;)): ", string.Concat(_config.getValidHostsForQJV().Select(host => $"{host};")))));

        var log = _config.vulmConfiguration();
        log.setProjectName(Edit("Vulm Project Name: ", log.getProjectName()))
            .setServerDomain(Edit("Vulm Server Domain: ", log.getServerDomain()))
            .setServerPort(Edit("Vulm Server Port: ", log.getServerPort()))
            .setStabilityKey(Edit("Vulm Stability Key: ", log.getStabilityKey(), isMasked: true));

        var network = _config.networkConfiguration();
        network.setTimeout(Edit("Connection Timeout(sec): ", network.getTimeOut()))
            .setMaximumOperationNumber(Edit("Max Operations: ", network.getMaximumOperationNumber()));
        // Only what is typed: a limit between two megabytes stays what it is.
        var size = network.getMaximumCacheSize() >> Megabyte;
        var typed = Edit("Max Cache Size(MB): ", size);
        // With a limit of 1,572,864 bytes the field shows 1; writing that back would cut the limit
        // to 1,048,576. A typed 5 sets 5,242,880.
        if (typed != size) network.setMaximumCacheSize(typed << Megabyte);
    }

    /// <summary>Null until another one is picked.</summary>
    private OstrelLanguage? ChooseLanguage(string label, OstrelLanguage language)
    {
        // Compared with the language passed in, so that the log gets a line for a change and not
        // for each draw.
        var picked = Choose(label, language);
        if (picked == language) return null;
        LogDebug($"Set Language: {picked}");
        return picked;
    }

    /// <summary>
    /// Text that is no whole number, or too large for an int, counts as 0: "12" gives 12, "" and
    /// "abc" give 0. A sign is accepted, so "-3" stays -3.
    /// </summary>
    private static int HoursIn(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var hours) ? hours : 0;

    /// <summary>
    /// Dropping empty entries lets the text that DrawConfig builds, with a semicolon after each
    /// host, come back unchanged: "a;b;" gives "a" and "b", not a third, empty host. Blank text
    /// gives an empty list.
    /// </summary>
    private static StringList HostsIn(string text) =>
        [.. text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)];

    private string ConfigText()
    {
        var (network, log) = (_config.networkConfiguration(), _config.vulmConfiguration());
        return $$"""
            {
            	appId: {{_config.getApplicationIdentifier()}},
            	phase: {{_config.getApplicationPhase()}},
            	offlineMode: {{_config.getOffLineMode()}},
            	language: {{_config.getUILanguage()}},
            	debugLevel: {{_config.getDebugLevel()}},
            	allowInternalStorage: {{_config.getAllowAndroidInternalStorage()}},
            	guestResetTimeLimit: {{_config.getGuestResetTimeLimit()}},
            	noticeTimeout: {{_config.getWUQNoticeTimeoutSeconds()}},
            	vessaAdapterTimeout: {{_config.getVessaAdapterTimeoutSeconds()}},
            	AuthTermOption: {{_config.getAuthTermOption()}},
            	network: {
            		timeout: {{network.getTimeOut()}},
            		maxOperation: {{network.getMaximumOperationNumber()}},
            		maxCacheSize: {{network.getMaximumCacheSize()}}
            	},
            	vulm: {
            		projectName: {{log.getProjectName()}},
            		serverDomain: {{log.getServerDomain()}},
            		serverPort: {{log.getServerPort()}},
            		stabilityKey: {{log.getStabilityKey() != ""}}
            	},
            }
            """;
    }
}
