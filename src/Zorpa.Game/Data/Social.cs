using PB.Friend;

namespace Zorpa;

/// <summary>The player's friends, and how often today they were invited, asked and sent something.</summary>
public sealed class Social
{
    /// <summary>The player's own place in the ranking.</summary>
    public PBGetUserRankInfoResponse? RankInfo { get; set; }

    // More than a day allows, so that nothing is offered before the server told the true counts.
    public int Invite_Used { get; set; } = 21;
    public int Churros_Request_Used { get; set; } = 22;
    public int Churros_Send_Used { get; set; } = 23;

    /// <summary>By rank. The ranking and the list of those who asked for churros share it.</summary>
    public Dictionary<int, FriendData> FriendList { get; } = [];

    public List<PBProfile> InviteFriends { get; } = [];
    public List<PBProfile> RecommendedInviteFriends { get; } = [];

    /// <summary>From the ranking, where a mark means that churros were sent today.</summary>
    public void AddOrUpdateFriend(PBGetUserRankInfoResponse info) => Update(info).IsChurrosReceived = info.IsReceived;

    /// <summary>From the list of requests, where the same mark means that this friend was asked.</summary>
    public void AddOrUpdateRequestFriend(PBGetUserRankInfoResponse info) =>
        Update(info).IsChurrosRequestReceived = info.IsReceived;

    private FriendData Update(PBGetUserRankInfoResponse info)
    {
        if (!FriendList.TryGetValue(info.Rank, out var friend)) FriendList.Add(info.Rank, friend = new FriendData());
        friend.Profile = info.Profile ?? new PBSkarnProfile();
        friend.Score = info.StageNo();
        friend.Rank = info.Rank;
        return friend;
    }

    public sealed class FriendData
    {
        public PBSkarnProfile Profile { get; set; } = new();

        /// <summary>The ranking has the player, too.</summary>
        public bool IsMe => Profile.Uid == User.UID;

        public int Score { get; set; } = -1;
        public int Rank { get; set; } = -1;
        public bool IsChurrosRequestReceived { get; set; }
        public bool IsChurrosReceived { get; set; }
    }
}
