namespace Zorpa;

/// <summary>The device's carrier as the platform describes it.</summary>
public sealed record OstrelTelephonyInfo(string Carrier, string Mcc, string Mnc, string CountryCode, string OperationCode)
{
    public override string ToString() =>
        $"[OstrelTelephonyInfo: Carrier={Carrier}, MCC={Mcc}, MNC={Mnc}, CountryCode={CountryCode}, OperationCode={OperationCode}]";
}
