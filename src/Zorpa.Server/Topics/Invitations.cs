/*
 * Lists friends to invite, recommends others and passes an invitation on to the player, who does
 * the work.
 */
using PB.Friend;

namespace Zorpa.Backend;

/// <summary>Friends who don't play yet.</summary>
internal static class Invitations
{
    public static PBNonPlayingFriendsResponse List(Player player, Ask ask)
    {
        var (offset, count) = ask.Page();
        // Only Friendlist is cut to the page; Used and InviteEventInfo don't depend on the offset
        // or count.
        return new PBNonPlayingFriendsResponse
        {
            Used = player.CountToday(friendship => friendship.Invited),
            Friendlist = { player.OtherFriends().Skip(offset).Take(count) },
            InviteEventInfo = player.InviteEvent,
        };
    }

    public static PBGetRecommendFriendListResponse Recommend(Player player, Ask ask) =>
        new() { RecommendList = { player.RecommendedFriends() } };

    public static PBInviteResponse Invite(Player player, Ask ask) => player.Invite(ask.Read<PBInviteRequest>().Inviter);
}
