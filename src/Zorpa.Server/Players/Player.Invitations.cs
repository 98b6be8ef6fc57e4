/*
 * Invites friends and pays for it by letter, and lists the friends who don't play. The day number
 * in a friendship's Invited carries the state: the count of the event and the mark on a profile
 * are both worked out from it. The public Invite sifts the keys and passes friends one by one to
 * the private one, which stores the day and sends the rewards.
 */
using PB.Enum;
using PB.Event;
using PB.Friend;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>How many friends the player has invited in this month's event.</summary>
    public PBInviteEventInfo InviteEvent => new()
    {
        EventNo = InviteEvents.NumberOn(Today),
        InviteCount = Account.Circle?.Friendships.Values.Count(friendship => friendship.Invited > 0
            && InviteEvents.NumberOn(DateOnly.FromDayNumber(friendship.Invited)) == InviteEvents.NumberOn(Today)) ?? 0,
    };

    /// <summary>Friends who don't play, with a mark on those whose invitation still holds.</summary>
    public IEnumerable<PBProfile> OtherFriends() => (Account.Circle?.Others(Time) ?? []).Select(Describe);

    /// <summary>Some of them, who change each month.</summary>
    public IEnumerable<PBProfile> RecommendedFriends() => (Account.Circle?.Others(Time) ?? [])
        .OrderBy(friend => friend.Whim($"recommended in {InviteEvents.NumberOn(Today)}"))
        .Take(GameConfig.MostRecommended / 2)
        .Select(Describe);

    /// <summary>Invites as many of them as the day still allows, and thanks for each.</summary>
    public PBInviteResponse Invite(IEnumerable<string> keys)
    {
        // Empty and repeated keys, strangers and friends whose invitation still holds drop out
        // silently; only an empty rest is refused.
        var friends = keys.Where(key => key != "").Distinct().Select(Friend.Get)
            .Where(friend => Circle.Others(Time).Contains(friend) && !IsInvited(friend)).ToList();
        if (friends is []) throw new Refusal(ErrorCode.AlreadyInvited, "There is nobody among them who wasn't invited.");
        var left = GameConfig.Invitations - CountToday(friendship => friendship.Invited);
        if (left < 1) throw new Refusal(ErrorCode.EnoughForToday, $"{GameConfig.Invitations} invitations are enough for a day.");
        // With 3 left and 5 friends, the first 3 are invited and the others are passed over
        // without an error.
        foreach (var friend in friends.Take(left)) Invite(friend);
        return new PBInviteResponse
        {
            Used = CountToday(friendship => friendship.Invited),
            InviteEventInfo = InviteEvent,
            TotalInviteCount = Circle.Invitations,
        };
    }

    private void Invite(Friend friend)
    {
        // Has to be read before Invited changes, since InviteEvent counts anew at each call.
        var before = InviteEvent.InviteCount;
        Circle.With(friend).Invited = Today.DayNumber;
        Circle.Invitations++;
        var (item, count) = GameConfig.InviteReward;
        Send(PBLetterType.InviteReward, item, count);
        // Pays just the steps that this invitation reaches: from 2 to 3, the step at 3 but not the
        // one at 2. A friend invited again within the same event leaves the count as it was, so no
        // step is paid twice.
        foreach (var step in InviteEvents.On(Today).RewardInfoList.Where(step => before < step.InviteCount && step.InviteCount <= InviteEvent.InviteCount))
            Send(PBLetterType.InviteEvent, step.ItemId, step.Count);
        if (Circle.StartOf(friend) is { } start) Expect(friend, PBLetterType.Present, start);
    }

    /// <summary>
    /// A day ahead of today, as after a clock was set back, gives a negative difference and doesn't
    /// count as invited.
    /// </summary>
    private bool IsInvited(Friend friend) =>
        Today.DayNumber - Circle.Of(friend).Invited is >= 0 and < GameConfig.DaysOfInvitation;

    private PBProfile Describe(Friend friend) => new()
    {
        DisplayName = friend.Name,
        PictureUrl = friend.Picture,
        ProviderKey = friend.Key,
        IsReceived = IsInvited(friend),
    };
}
