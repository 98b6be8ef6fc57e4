namespace Zorpa.Sdk;

/// <summary>Computers have no carrier, only a country.</summary>
public sealed class TelephonyDetails
{
    internal string Country { get; init; } = "";

    public string carrier() => "";
    public string mcc() => "";
    public string mnc() => "";
    public string countryCode() => Country;
    public string operatorCode() => "";
}
