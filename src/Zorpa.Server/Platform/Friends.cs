using System.Security.Cryptography;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Whom players know, and what they send them.</summary>
internal sealed class Friends(Login login, Accounts accounts, TimeProvider time)
{
    public PBFriendsResponse List(Ask ask)
    {
        var circle = accounts.Find(Check(ask))?.Circle ?? new Circle();
        var request = ask.Read<PBFriendsRequest>();
        var friends = (request.ArePlaying ? circle.Players(time.GetUtcNow()) : circle.Others(time.GetUtcNow()))
            .Where(friend => request.Keys is [] || request.Keys.Contains(friend.Key))
            .Select(friend => new PBFriend { Key = friend.Key, Name = friend.Name, Picture = friend.Picture })
            .ToList();
        return new() { Friends = { friends.Skip(request.Offset).Take(request.Limit) }, Total = friends.Count };
    }

    /// <summary>Made-up people don't read, so all that matters is whom it would have reached.</summary>
    public PBFriendPostResponse Post(Ask ask)
    {
        Check(ask);
        return new()
        {
            PostId = RandomNumberGenerator.GetHexString(12),
            Receivers = { ask.Read<PBFriendPost>().Receivers.Intersect(Friend.All.Select(friend => friend.Key)) },
        };
    }

    /// <summary>Nobody needs a town to have friends, only an account.</summary>
    private string Check(Ask ask) =>
        login.Holder(ask) ?? throw new Refusal(ErrorCode.TokenInvalid, "Only those who have signed in have friends.");
}
