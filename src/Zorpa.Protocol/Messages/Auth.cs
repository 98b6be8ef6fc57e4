using Zorpa;

namespace PB.Auth;

public sealed partial class PBLoginResponse : Message;

public sealed partial class PBMigrateResponse : Message;

public sealed partial class PBMigrateRequest : Message;

public sealed partial class PBUserInfoResponse : Message;

public sealed partial class PBUserBalanceResponse : Message;

public sealed partial class PBUserBanResponse : Message;

public sealed partial class PBAuthRequest : Message;
