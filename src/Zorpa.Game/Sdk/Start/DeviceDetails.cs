/*
 * Holds what is known about the device, filled in at creation and read through getters. The
 * country answers for locale, country code and region code alike, and Store sends it along when it
 * asks for products.
 */
namespace Zorpa.Sdk;

/// <summary>The device, as far as its system tells.</summary>
public sealed class DeviceDetails
{
    public const string DeviceDetailsUnknown = "Unknown";

    /// <summary>
    /// Left out at creation, a value tells that it is unknown instead of being null.
    /// </summary>
    internal string Platform { get; init; } = DeviceDetailsUnknown;
    internal string PlatformVersion { get; init; } = DeviceDetailsUnknown;
    internal string Manufacturer { get; init; } = DeviceDetailsUnknown;
    internal string Model { get; init; } = DeviceDetailsUnknown;
    internal string ModelVersion { get; init; } = DeviceDetailsUnknown;
    internal string Identifier { get; init; } = "";
    internal string Language { get; init; } = "";
    internal string Country { get; init; } = "";

    public string getPlatform() => Platform;
    public string getPlatformVersion() => PlatformVersion;
    public string getManufacturer() => Manufacturer;
    public string getModel() => Model;
    public string getModelVersion() => ModelVersion;
    public string getDeviceIdentifier() => Identifier;
    /// <summary>
    /// Language "en" and country "US" give "en_US".
    /// </summary>
    public string getLocale() => $"{Language}_{Country}";
    public string getLocaleLanguage() => Language;
    public string getLocaleCountryCode() => Country;

    /// <summary>Computers have none for advertisements.</summary>
    public string getASIdentifier() => "";
    public bool getASIdentifierEnabled() => false;

    public string getCountryCode() => Country;
    public string getRegionCode() => Country;
}
