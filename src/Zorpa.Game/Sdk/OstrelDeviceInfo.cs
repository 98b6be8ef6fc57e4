namespace Zorpa;

/// <summary>The device as the platform describes it.</summary>
public sealed record OstrelDeviceInfo(string Manufacturer, string Model, string CountryCode, string Locale);
