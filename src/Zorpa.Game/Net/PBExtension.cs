using PB.Common;

namespace Zorpa;

/// <summary>What the server's error codes tell the player.</summary>
public static class PBExtension
{
    /// <summary>What was asked for belongs to an event that has ended meanwhile.</summary>
    public const int EventOver = 1303;

    public const string UnknownError = "#warning_UnknownError";
    public const string ConnectFail = "#warning_server_connect_fail";

    /// <summary>There is no room on this device, most likely.</summary>
    public const string NotKept = "#warning_progress_full";

    private static readonly Dictionary<int, string> ErrorMessageDict = new()
    {
        [1020] = "#warning_USER_MONEY_MAX",
        [1810] = "#warning_shop_buy_fail2",
        [1024] = "#warning_korea_ban",
        [512] = ConnectFail,
        [513] = ConnectFail,
        [514] = ConnectFail,
        [EventOver] = "#ui_event_msg_end",
        [2001] = "#warning_progress_elsewhere",
        [2002] = "#warning_progress_copy",
        [2003] = "#warning_progress_lost",
        [2004] = NotKept,
    };

    /// <summary>The server has news about the file of all progress, whatever it was asked. That refuses nothing for good.</summary>
    public static bool IsAboutProgress(long code) => code is >= 2001 and <= 2004;

    /// <summary>A key, or a text for a code that nobody knows.</summary>
    public static string ToErrorMessage(this PBFailResponse response) =>
        ErrorMessageDict.TryGetValue(response.ErrorCode, out var key) ? key : Localizator.ToLocalString(UnknownError);
}
