using Zorpa;

namespace PB.Friend;

public sealed partial class PBNonPlayingFriendsResponse : Message;

public sealed partial class PBProfile : Message;

public sealed partial class PBSkarnProfile : Message;

public sealed partial class PBInviteResponse : Message;

public sealed partial class PBGetUsersRankListResponse : Message;

public sealed partial class PBGetRecommendFriendListResponse : Message;
