using PB.Enum;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    private const string Churro = "churros";

    /// <summary>More letters from friends don't lie in the letter box at a time, however long the player was away.</summary>
    private const int Handful = 6;

    /// <summary>What a day brings: letters of friends' own accord, and how many hours later. One was held up for days.</summary>
    private static readonly (PBLetterType Type, double Hours)[] LettersOfDay =
        [(PBLetterType.Present, -160), (PBLetterType.Request, 0), (PBLetterType.Present, 2), (PBLetterType.Request, 5)];

    /// <summary>The longest way, which leaves some hours to open a letter.</summary>
    private static readonly TimeSpan LongestWay = TimeSpan.FromHours(160);

    /// <summary>So many days after an invitation the last of those who come have begun to play.</summary>
    private const int LongestPause = 8;

    /// <summary>Brings the letters that have arrived since the last look. The others wait until there is room for them.</summary>
    private void HearFromFriends()
    {
        if (Account.Circle is not { } circle) return;
        var room = Handful - Account.LetterFriends.Count;
        // Nobody waits for years because a clock was ahead.
        var latest = Time.AddDays(LongestPause).ToUnixTimeMilliseconds();
        foreach (var friendship in circle.Friendships.Values) friendship.Arrival = Math.Min(friendship.Arrival, latest);
        if (circle.LastDay != Today.DayNumber) ThinkOfPlayer(circle, room);
        var arrived = circle.Friendships.Where(pair => pair.Value.Arrival is > 0 and var time && time <= Now);
        foreach (var (key, friendship) in arrived.OrderBy(pair => pair.Value.Arrival).Take(room).ToList())
        {
            var way = Time - DateTimeOffset.FromUnixTimeMilliseconds(friendship.Arrival);
            Send(friendship.Letter, Churro, 1, Friend.Get(key), way < LongestWay ? way : LongestWay);
            friendship.Arrival = 0;
        }
    }

    /// <summary>Of a day on which the player stays away nothing is left, and nobody writes to a full letter box.</summary>
    private void ThinkOfPlayer(Circle circle, int room)
    {
        circle.LastDay = Today.DayNumber;
        var friends = circle.Players(Time).Where(friend => circle.Of(friend).Arrival == 0)
            .OrderBy(friend => friend.Whim($"thoughts {Today.DayNumber}")).ToList();
        foreach (var (friend, letter) in friends.Zip(LettersOfDay.Take(room))) Expect(friend, letter.Type, Time.AddHours(letter.Hours));
    }

    /// <summary>Of two letters only the earlier one is written.</summary>
    private void Expect(Friend friend, PBLetterType letter, DateTimeOffset time)
    {
        var (friendship, arrival) = (Circle.With(friend), time.ToUnixTimeMilliseconds());
        if (friendship.Arrival == 0 || arrival < friendship.Arrival) (friendship.Letter, friendship.Arrival) = (letter, arrival);
    }
}
