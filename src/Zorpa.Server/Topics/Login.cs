using System.Security.Cryptography;
using PB.Auth;
using PB.Common;
using PB.Enum;

namespace Zorpa.Backend;

internal static class Login
{
    /// <summary>The account of whoever plays on this machine.</summary>
    public const string LocalPlayer = "1";

    public static PBLoginResponse Welcome(Player player, Ask ask) => new()
    {
        Uid = player.Uid,
        Name = $"Visitor {player.Uid}",
        EncKey = RandomNumberGenerator.GetHexString(32),
        EncIv = RandomNumberGenerator.GetHexString(32),
        CountryCode = ask.Language switch { "ko" => "kr", "ja" => "jp", "tw" => "tw", "th" => "th", _ => "us" },
    };

    /// <summary>There is no messenger on this machine.</summary>
    public static PBSuccessResponse Facebook(Player player, Ask ask) => new();

    /// <summary>Who has the cookie needs no further proof.</summary>
    public static PBSuccessResponse Authorize(Player player, Ask ask) => new() { Success = true };

    /// <summary>Nobody is banned here, and an empty reply would say so for good.</summary>
    public static PBUserBanResponse Ban(Player player, Ask ask) => new() { BanType = PBBanType.Free };
}
