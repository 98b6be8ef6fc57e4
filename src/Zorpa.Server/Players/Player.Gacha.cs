using PB.Character;
using PB.Enum;
using PB.Event;
using PB.Mission;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    private Gachas Gachas => field ??= new Gachas(_tables);

    /// <summary>Pays for one visitor, and meets it.</summary>
    public PBGachaResponse CallVisitor(int eventNo, string billingId)
    {
        var gacha = Gachas.On(Today).Master(eventNo)
            ?? throw new Refusal(ErrorCode.EventOver, $"No gacha runs under the number {eventNo}.");
        var product = _tables.Shop.FirstOrDefault(row => row.billing_id == billingId);
        if (product is null || (billingId != gacha.BillingId1 && billingId != gacha.BillingId2))
            throw new Refusal(ErrorCode.EventOver, $"{billingId} is no price of gacha {eventNo}.");
        Pay(product);
        var (visitor, next) = Draw(gacha);
        var letters = Account.LetterCount;
        var mission = Welcome(visitor);
        return WithBalances(new PBGachaResponse
        {
            GachaCharId = visitor,
            NextGachaGrade = GradeOf(next),
            CharTutorialMission = mission,
            IsReceivedLetter = Account.LetterCount > letters,
        });
    }

    /// <summary>What players had to keep while no saucer flew comes by letter.</summary>
    public void PostTickets()
    {
        foreach (var item in Home.UserItems.Where(item => item.Amount > 0 && KindOf(item.ItemId) == Ticket))
        {
            Give(item.ItemId, item.Amount);
            item.Amount = 0;
        }
    }

    /// <summary>Whoever waits for the player's next call still does.</summary>
    private (string Visitor, PBUserMission? Mission) UseTicket()
    {
        var visitor = Gachas.Draw(Gachas.Usual);
        return (visitor, Welcome(visitor));
    }

    /// <summary>The game tells after each call how good the next visitor will be. So it has to be drawn by then.</summary>
    private (string Visitor, string Next) Draw(PBGachaEventMaster gacha)
    {
        var isWaiting = Account.NextVisitors.TryGetValue(gacha.GachaNo, out var visitor)
            && Gachas.Odds(gacha).Exists(row => row.CharId == visitor);
        if (!isWaiting) visitor = Gachas.Draw(gacha);
        var next = Account.NextVisitors[gacha.GachaNo] = Gachas.Draw(gacha);
        return (visitor!, next);
    }

    /// <summary>Who has nothing more to learn brings a present. While no two have met, a newcomer wishes to.</summary>
    private PBUserMission? Welcome(string visitor)
    {
        Count(PBAchievementType.CharacterBuyCount);
        if (!HasLearntAll(visitor))
        {
            AddCharacter(visitor, 1);
            return Home.UserMissionChar is [] ? AskForCompany(visitor) : null;
        }
        var present = _tables.GachaPresents.First(row => row.grade == GradeOf(visitor));
        Send(PBLetterType.GachaEvent, present.reward_id!, present.reward_count);
        return null;
    }

    private int GradeOf(string visitor) => Wishes.Character(visitor)?.grade ?? 0;

    private bool HasLearntAll(string visitor) =>
        Wishes.Character(visitor) is { max_level: var highest }
        && _tables.CharacterLevels.FirstOrDefault(row => row.level == highest) is { count: var count }
        && Home.UserCharacters.Any(known => known.CharId == visitor && known.Amount >= count);
}
