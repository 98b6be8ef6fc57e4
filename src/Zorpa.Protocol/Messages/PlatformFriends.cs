using Zorpa;

namespace PB.Platform;

public sealed partial class PBFriendsRequest : Message;

public sealed partial class PBFriendsResponse : Message;

public sealed partial class PBFriend : Message;

public sealed partial class PBFriendPost : Message;

public sealed partial class PBFriendPostResponse : Message;
