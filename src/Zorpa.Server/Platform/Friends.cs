using System.Security.Cryptography;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>Whom players know, and what they send them.</summary>
internal sealed class Friends(Login login)
{
    public PBFriendsResponse List(Ask ask)
    {
        Check(ask);
        var request = ask.Read<PBFriendsRequest>();
        var friends = Friend.All
            .Where(friend => friend.IsPlaying == request.ArePlaying && (request.Keys is [] || request.Keys.Contains(friend.Key)))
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
    private void Check(Ask ask)
    {
        if (login.Holder(ask) is null) throw new Refusal(ErrorCode.TokenInvalid, "Only those who have signed in have friends.");
    }
}
