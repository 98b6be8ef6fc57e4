namespace Zorpa.Backend;

internal sealed partial class Circle
{
    /// <summary>Everybody who plays, some of them since they were invited.</summary>
    public IEnumerable<Friend> Players(DateTimeOffset now) => Friend.All.Where(friend => IsPlaying(friend, now));

    /// <summary>Everybody who may still be invited to play.</summary>
    public IEnumerable<Friend> Others(DateTimeOffset now) => Friend.All.Where(friend => !IsPlaying(friend, now));

    /// <summary>
    /// When a friend began to play, or will. Some of those who are invited do after some days; null for all who won't.
    /// </summary>
    public DateTimeOffset? StartOf(Friend friend)
    {
        if (friend.Visitor != "") return DateTimeOffset.FromUnixTimeMilliseconds(Since);
        if (Of(friend).Invited is not (> 0 and var day) || friend.Whim("curiosity") < 0.6) return null;
        return GameDay.Start(DateOnly.FromDayNumber(day)).AddDays(2 + 6 * friend.Whim("hesitation"));
    }

    /// <summary>A clock that was set back makes nobody a stranger.</summary>
    private bool IsPlaying(Friend friend, DateTimeOffset now) => friend.Visitor != "" || StartOf(friend) <= now;

    /// <summary>What has passed between the player and a friend, only to be read.</summary>
    public Friendship Of(Friend friend) => Friendships.GetValueOrDefault(friend.Key) ?? new Friendship();

    /// <summary>The same, to be changed.</summary>
    public Friendship With(Friend friend)
    {
        if (!Friendships.TryGetValue(friend.Key, out var friendship)) Friendships.Add(friend.Key, friendship = new Friendship());
        return friendship;
    }
}
