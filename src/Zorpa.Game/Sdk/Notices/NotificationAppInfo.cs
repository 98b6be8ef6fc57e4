/*
 * Holds a version, two links to the store and a map of extras. Everything starts empty rather than
 * null.
 */
namespace Zorpa.Sdk;

/// <summary>The newest version of the game, and where it is to be had.</summary>
public sealed class NotificationAppInfo : Record<NotificationAppInfo>
{
    private string _version = "";
    private string _marketAppLink = "";
    private string _marketBrowserLink = "";
    private StringStringMap _extras = [];

    public NotificationAppInfo() { }

    public NotificationAppInfo(NotificationAppInfo other) => CopyData(other);

    public string getVersion() => _version;
    public void setVersion(string version) => _version = version;
    /// <summary>For the store's own program.</summary>
    public string getMarketAppLink() => _marketAppLink;
    public void setMarketAppLink(string marketAppLink) => _marketAppLink = marketAppLink;
    public string getMarketBrowserLink() => _marketBrowserLink;
    public void setMarketBrowserLink(string marketBrowserLink) => _marketBrowserLink = marketBrowserLink;
    /// <summary>
    /// Gives the same map as getExtras, and it is the held one: adding to it changes this record.
    /// </summary>
    public StringStringMap extras() => _extras;
    public StringStringMap getExtras() => _extras;
    /// <summary>
    /// Replaces the whole map with what Copies.Of gives; earlier entries aren't merged in.
    /// </summary>
    public void setExtras(StringStringMap extras) => _extras = Copies.Of(extras);
}
