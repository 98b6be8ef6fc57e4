using System.Security.Cryptography;
using PB.Character;
using PB.Content;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>
/// Whom the saucer can bring. The first gacha of the table Character/gacha always runs; all others take turns, a week each.
/// </summary>
internal sealed class Gachas(Tables tables)
{
    private const int Always = 1, FirstEvent = 300_000;

    /// <summary>It fits every picture of the saucer.</summary>
    private const string Effect = "FX_Gacha_Friends";

    private const int Week = 7, DaysOfNews = 2;

    /// <summary>The one that always runs, also for tickets.</summary>
    public static PBGachaEventMaster Usual => new()
    {
        GachaNo = Always,
        DisplayOrder = 1,
        BillingId1 = "gacha_coin",
        BillingId2 = "gacha_ruby",
        PrefabName = Effect,
        EventMaster = new PBEventMaster { EventNo = FirstEvent, EventImage = { Languages.Pictures("gacha/banner_friends") } },
    };

    /// <summary>By these weights visitors are drawn, and the game shows them to players.</summary>
    public PBGachaContent Content => field ??= new PBGachaContent
    {
        GachaMaster =
        {
            tables.Gachas.Select((row, place) => new PBGachaMaster
            {
                GachaNo = row.gacha_no,
                CharId = row.ch_id,
                Prob = row.prob,
                Prob2 = row.prob,
                Order = place,
            }),
        },
    };

    public IEnumerable<PBGachaEventMaster> On(DateOnly day)
    {
        var others = tables.Gachas.Select(row => row.gacha_no).Distinct().Where(number => number != Always).ToList();
        if (others is not []) yield return WithGuests(others, day);
        yield return Usual;
    }

    public List<GachaContentData> Odds(PBGachaEventMaster gacha) => Content.Odds(gacha);

    public string Draw(PBGachaEventMaster gacha)
    {
        var odds = Odds(gacha);
        return Draw(odds, RandomNumberGenerator.GetInt32(odds.Total()));
    }

    /// <param name="lot">One of as many as all weights together.</param>
    public static string Draw(IEnumerable<GachaContentData> odds, int lot) => odds.First(row => (lot -= row.CharProb) < 0).CharId;

    private static PBGachaEventMaster WithGuests(List<int> numbers, DateOnly day)
    {
        var (turn, weekday) = Math.DivRem(day.DayNumber, Week);
        var monday = day.AddDays(-weekday);
        var gacha = Usual;
        (gacha.GachaNo, gacha.DisplayOrder, gacha.EventBadge) = (numbers[turn % numbers.Count], 0, weekday < DaysOfNews);
        gacha.EventMaster = Headers.Between(FirstEvent + 1 + turn, monday, monday.AddDays(Week));
        gacha.EventMaster.EventImage.Add(Languages.Pictures($"gacha/banner_{gacha.GachaNo}"));
        return gacha;
    }
}
