using Google.Protobuf.WellKnownTypes;
using PB.Auth;
using PB.Character;
using PB.Event;
using PB.Home;
using PB.Item;
using PB.Letter;
using PB.Mission;
using PB.Photo;
using PB.Stage;
using PB.UserContent;

namespace Zorpa;

/// <summary>
/// How the player stands by the server's count, as far as a reply tells it. What is null stays as it is, also where the reply
/// has a field for it: not every server fills those in.
/// </summary>
public sealed record Balances
{
    private static readonly Balances Nothing = new();

    /// <summary>When the server counted.</summary>
    public Timestamp? Time { get; private init; }

    public (int Free, int Paid)? Coins { get; private init; }
    public (int Free, int Paid)? Rubies { get; private init; }
    public (int Count, long RegenerationStart)? Churros { get; private init; }
    public int? Stars { get; private init; }
    public (int Points, int Level)? Hearts { get; private init; }

    /// <summary>Letters wait that nobody has seen.</summary>
    public bool? Letters { get; private init; }

    /// <summary>Something was paid for just now.</summary>
    public bool IsPurchase { get; private init; }

    /// <param name="request">What was asked: some replies tell less after one question than after another.</param>
    public static Balances Of(Message reply, Message? request = null) => (reply, request) switch
    {
        (PBHomeResponse it, _) => new()
        {
            Time = it.TimeStamp,
            Coins = (it.FreeCoin, it.PaidCoin),
            Rubies = (it.FreeRuby, it.PaidRuby),
            Churros = (it.Churros, it.ChurrosRegenStart),
            Stars = it.Star,
            Hearts = (it.Heart, it.HeartLevel),
            Letters = it.UserLetterBoxCount > 0,
        },
        (PBUserContentResponse it, _) => new() { Time = it.TimeStamp, Letters = New(it.IsReceivedLetter) },
        (PBUserChurros it, _) => Energy(it),

        (PBGameStartResponse it, _) =>
            Energy(it.UserChurros) with { Coins = (it.FreeCoin, it.PaidCoin), Rubies = (it.FreeRuby, it.PaidRuby) },
        (PBGameEndResponse it, PBGameEndRequest { Status: PBGameEndRequest.Won }) =>
            Energy(it.UserChurros) with { Letters = New(it.IsReceivedLetter) },
        (PBGameEndResponse it, _) => new() { Time = it.UserChurros?.TimeStamp },
        (PBExtraStageRewardResponse it, _) => new() { Letters = New(it.IsReceivedLetter) },

        (PBPurchaseResponse it, _) => Bought(it.FreeCoin, it.PaidCoin, it.FreeRuby, it.PaidRuby) with
        {
            Churros = (it.Churros, it.ChurrosRegenStart),
            Stars = it.Star,
            Letters = New(it.IsReceivedLetter),
        },
        (PBESalesPopupEventPurchaseResponse it, PaidInStore) => new() { Letters = New(it.IsReceivedLetter) },
        (PBESalesPopupEventPurchaseResponse it, _) => Bought(it.FreeCoin, it.PaidCoin, it.FreeRuby, it.PaidRuby) with
        {
            Churros = (it.Churros, it.ChurrosRegenStart),
            Letters = New(it.IsReceivedLetter),
        },
        (PBBuyDecoResponse it, _) => Bought(it.FreeCoin, it.PaidCoin, it.FreeRuby, it.PaidRuby) with { Stars = it.Star },
        (PBGachaResponse it, _) =>
            Bought(it.FreeCoin, it.PaidCoin, it.FreeRuby, it.PaidRuby) with { Letters = New(it.IsReceivedLetter) },

        // A letter with a character in it leaves the churros alone, and so does one that can't be received.
        (PBLetterReceiveResponse { LetterNo: not 0, GachaCharId: "" } it, _) =>
            new() { Churros = (it.Churros, it.ChurrosRegenStart) },
        (PBLetterReceiveAllResponse { LetterNo.Count: > 0 } it, _) => new() { Churros = (it.Churros, it.ChurrosRegenStart) },
        (PBPhotoSetReward it, _) => new() { Churros = (it.Churros, it.ChurrosRegenStart) },
        (PBMissionClearResponse it, _) => new() { Hearts = (it.Heart, it.HeartLevel), Letters = New(it.IsReceivedLetter) },
        (PBUserAchievementEventReward it, _) => new() { Letters = New(it.IsReceivedLetter) },
        (PBMigrateResponse it, _) => new() { Letters = New(it.RewardList.Count > 0) },
        _ => Nothing,
    };

    private static Balances Bought(int freeCoins, int paidCoins, int freeRubies, int paidRubies) =>
        new() { IsPurchase = true, Coins = (freeCoins, paidCoins), Rubies = (freeRubies, paidRubies) };

    private static Balances Energy(PBUserChurros? it) =>
        it is null ? Nothing : new() { Time = it.TimeStamp, Churros = (it.Churros, it.ChurrosRegenStart) };

    /// <summary>A reply that brings no letter says nothing of those before.</summary>
    private static bool? New(bool isReceived) => isReceived ? true : null;
}
