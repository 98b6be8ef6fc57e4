using System.Security.Cryptography;
using PB.Auth;
using PB.Common;
using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

/// <summary>Who plays, as the platform's tokens prove it.</summary>
internal sealed class Login(Members members, Accounts accounts, Sessions sessions)
{
    /// <summary>By the token that stands in for a cookie.</summary>
    public string? Holder(Ask ask) => members.Holder(ask.Token)?.Uid;

    /// <summary>By both, cookie and token: a purchase has to be the player's own.</summary>
    public string? Owner(Ask ask) => Owner(ask, ask.Read<PBAuthRequest>().OstrelToken);

    /// <summary>The same, by the token that was shown last. It may be worth nothing by now.</summary>
    public string? Buyer(Ask ask) => Owner(ask, sessions.TokenOf(ask.Cookie));

    /// <summary>By the token of the account that the town is linked to. One without a town takes over that of the present login.</summary>
    public string? Linker(Ask ask)
    {
        if (members.Holder(ask.Read<PBMigrateRequest>().ToToken) is not { } member) return null;
        if (accounts.Has(member.Uid) || sessions.Find(ask.Cookie) is not { } uid) return member.Uid;
        members.Move(member, uid);
        return uid;
    }

    /// <summary>Friends are those that an account brings along. Whoever closed the game right after linking it is thanked now.</summary>
    public PBLoginResponse Welcome(Player player, Ask ask)
    {
        if (members.Holder(ask.Token) is { IsGuest: false } member)
        {
            player.MeetFriends(member.ProviderKey);
            if (members.IsLinked(member)) Thank(player, member);
        }
        return new PBLoginResponse
        {
            Uid = player.Uid,
            Name = player.Name,
            EncKey = RandomNumberGenerator.GetHexString(32),
            EncIv = RandomNumberGenerator.GetHexString(32),
            CountryCode = ask.Language switch { "ko" => "kr", "ja" => "jp", "tw" => "tw", "th" => "th", _ => "us" },
        };
    }

    public static PBSuccessResponse Facebook(Player player, Ask ask) => new() { Success = true };

    public PBSuccessResponse Authorize(Player player, Ask ask)
    {
        sessions.Authorize(ask.Cookie, ask.Read<PBAuthRequest>().OstrelToken);
        return new PBSuccessResponse { Success = true };
    }

    /// <summary>Nobody is banned here, and an empty reply would say so for good.</summary>
    public static PBUserBanResponse Ban(Player player, Ask ask) => new() { BanType = PBBanType.Free };

    /// <summary>Each account is thanked once, whatever is linked to it later.</summary>
    public PBMigrateResponse Thank(Player player, Ask ask)
    {
        var reply = new PBMigrateResponse();
        if (!Thank(player, members.Prove(ask.Read<PBMigrateRequest>().ToToken))) return reply;
        var (item, count) = GameConfig.LinkReward;
        reply.RewardList.Add(new PBItemReward { ItemId = item, Count = count });
        return reply;
    }

    /// <summary>What an account would bring along, and nothing else about it.</summary>
    public PBUserInfoResponse Describe(Player player, Ask ask)
    {
        if (members.Find(ask.Text("uid")) is not { } member || accounts.Find(member.Uid) is not { Home: var home })
            throw new Refusal(ErrorCode.BadRequest, "There is no such account.");
        return new PBUserInfoResponse
        {
            Stage = home.MaxStageNo,
            Ruby = home.PaidRuby + home.FreeRuby,
            Coin = home.PaidCoin + home.FreeCoin,
        };
    }

    private bool Thank(Player player, Member member)
    {
        if (!members.Thank(member)) return false;
        var (item, count) = GameConfig.LinkReward;
        player.Send(PBLetterType.MigrateReward, item, count);
        return true;
    }

    private string? Owner(Ask ask, string token) =>
        sessions.Find(ask.Cookie) is { } uid && members.Holder(token)?.Uid == uid ? uid : null;
}
