using PB.Enum;
using PB.Friend;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>What the player is called.</summary>
    public string Name => Person?.Name ?? $"Visitor {Uid}";

    public DateOnly Today => GameDay.Of(Time);

    /// <summary>For what only those can do who have friends.</summary>
    private Circle Circle => Account.Circle ?? throw new Refusal(ErrorCode.BadRequest, "Only those who signed in with an account have friends.");

    /// <summary>As whom friends know the player.</summary>
    private Person? Person => Person.Find(Account.Circle?.Player ?? "");

    /// <param name="key">Of the account that brings them along.</param>
    public void MeetFriends(string key) => (Account.Circle ??= new Circle { Since = Now }).Player = key;

    /// <summary>The player among the friends who play, by how far they have come. Of equals the player is first.</summary>
    /// <param name="mark">The day that marks a friend when it is today.</param>
    public List<PBGetUserRankInfoResponse> Ranking(int lastStage, Func<Friendship, int> mark)
    {
        var friends = Account.Circle?.Players(Time).Select(friend => new PBGetUserRankInfoResponse
        {
            Score = friend.StageAfter((Time - Circle.StartOf(friend)!.Value).TotalDays, lastStage),
            Profile = new PBSkarnProfile { Uid = friend.Key, DisplayName = friend.Name, PictureUrl = friend.Picture, ChId = friend.Visitor },
            IsReceived = mark(Circle.Of(friend)) == Today.DayNumber,
        });
        var me = new PBGetUserRankInfoResponse
        {
            Score = Home.MaxStageNo,
            Profile = new PBSkarnProfile { Uid = Uid, DisplayName = Name, PictureUrl = Person?.Picture ?? "", ChId = Home.IngameChId },
        };
        List<PBGetUserRankInfoResponse> ranking = [.. (friends ?? []).Prepend(me).OrderByDescending(entry => entry.Score)];
        for (var place = 0; place < ranking.Count; place++) ranking[place].Rank = place + 1;
        return ranking;
    }

    /// <summary>With how many friends something was done today.</summary>
    /// <param name="mark">The day on which it was last done.</param>
    public int CountToday(Func<Friendship, int> mark) =>
        Account.Circle?.Friendships.Values.Count(friendship => mark(friendship) == Today.DayNumber) ?? 0;

    public void SendChurros(string key)
    {
        var friend = Playing(key);
        CheckTurn(friend, friendship => friendship.Sent, GameConfig.Sends);
        Treat(friend);
    }

    /// <summary>Gives a friend a churro, who likes to return it another day.</summary>
    public void Treat(Friend friend)
    {
        Circle.With(friend).Sent = Today.DayNumber;
        if (friend.Whim($"thanks {Today.DayNumber}") < 0.7)
            Expect(friend, PBLetterType.Present, Time.AddHours(12 + 24 * friend.Whim($"pause {Today.DayNumber}")));
    }

    /// <summary>Most friends answer soon.</summary>
    public void AskForChurros(string key)
    {
        var friend = Playing(key);
        CheckTurn(friend, friendship => friendship.Asked, GameConfig.Requests);
        Circle.With(friend).Asked = Today.DayNumber;
        if (friend.Whim($"answer {Today.DayNumber}") < 0.85)
            Expect(friend, PBLetterType.Letter, Time.AddMinutes(2 + 120 * friend.Whim($"way {Today.DayNumber}")));
    }

    private Friend Playing(string key) => Circle.Players(Time).FirstOrDefault(friend => friend.Key == key)
        ?? throw new Refusal(ErrorCode.BadRequest, $"No friend who plays is called \"{key}\".");

    /// <summary>Whether somebody could still get a churro today.</summary>
    private bool CanSend(string key) =>
        Account.Circle?.Players(Time).FirstOrDefault(friend => friend.Key == key) is { } friend
        && HasTurn(friend, friendship => friendship.Sent, GameConfig.Sends);

    private void CheckTurn(Friend friend, Func<Friendship, int> mark, int limit)
    {
        if (!HasTurn(friend, mark, limit))
            throw new Refusal(ErrorCode.EnoughForToday, $"{friend.Key} had a turn today, or {limit} others had.");
    }

    private bool HasTurn(Friend friend, Func<Friendship, int> mark, int limit) =>
        CountToday(mark) < limit && mark(Circle.Of(friend)) != Today.DayNumber;
}
