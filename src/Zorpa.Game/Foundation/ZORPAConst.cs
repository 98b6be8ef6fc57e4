/*
 * Gathers fixed values; Util.ReadableFileSize picks from FILE_SIZE_UNITS by power, so 1536 bytes
 * take entry 1 and read "1.5 kB", and the last entry serves all larger sizes.
 */
namespace Zorpa;

public static class ZORPAConst
{
    public const string APP_ID = "ZORPA";
    public const string CHAANEL_ID = "";
    public const int REQUEST_FRIENDS_COUNT = 20;
    public const int REQUEST_INVITE_FRIENDS_COUNT = 300;
    public const string FUND_SETTLEMENT_URL = "https://terms.zorpa.invalid/ZORPA_sikin?lang=ja";
    public const string COMMERCIAL_LAW_URL = "https://terms.zorpa.invalid/ZORPA_ebiz_rules?lang=ja";

    /// <summary>By power of 1024.</summary>
    public static IReadOnlyList<string> FILE_SIZE_UNITS { get; } = ["B", "kB", "MB", "GB", "TB"];
}
