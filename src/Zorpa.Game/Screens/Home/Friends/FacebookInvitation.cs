using PB.Friend;

namespace Zorpa;

/// <summary>Players of Facebook choose in its own dialogue whom to invite, in place of <see cref="HomeInviteFriends"/>.</summary>
internal static class FacebookInvitation
{
    public static void Ask() => OstrelService.FacebookInviteFriends(keys =>
    {
        if (PBInviteRequest.For(keys) is not { } invitation) return;
        Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_friends_invite"));
        Server.Request<PBInviteResponse>(ServerAPI.INVITE_FRIEND, invitation, null);
    });
}
