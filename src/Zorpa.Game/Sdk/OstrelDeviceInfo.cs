/*
 * Carries a description of the device as a record, compared by value. Nearly all parameters are
 * strings, so two swapped arguments still compile; keep to the order or name them.
 */
namespace Zorpa;

/// <summary>The device as the platform describes it.</summary>
public sealed record OstrelDeviceInfo(
    string Platform, string PlatformVersion, string Manufacturer, string Model, string ModelVersion, string DeviceIdentifier,
    string Locale, string LocaleLanguage, string LocaleCountryCode, string AsIdentifier, bool AsIdentifierEnabled, string CountryCode)
{
    /// <summary>
    /// Replaces the text that a record would generate. The labels are written by hand, with
    /// AsIdentifier shown as ASIdentifier, so a new property has to be added here too.
    /// </summary>
    public override string ToString() =>
        $"[OstrelDeviceInfo: Platform={Platform}, PlatformVersion={PlatformVersion}, Manufacturer={Manufacturer}, Model={Model}, "
        + $"ModelVersion={ModelVersion}, DeviceIdentifier={DeviceIdentifier}, Locale={Locale}, LocaleLanguage={LocaleLanguage}, "
        + $"LocaleCountryCode={LocaleCountryCode}, ASIdentifier={AsIdentifier}, ASIdentifierEnabled={AsIdentifierEnabled}, "
        + $"CountryCode={CountryCode}]";
}
