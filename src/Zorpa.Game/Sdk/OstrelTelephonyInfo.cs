namespace Zorpa;

public sealed record OstrelTelephonyInfo(string CountryCode);
