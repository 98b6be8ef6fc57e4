namespace Zorpa.Backend;

/// <summary>Why a request is refused. The game has words of its own for most of them.</summary>
internal enum ErrorCode
{
    BadRequest = 512,
    TimeItemOver = 1011,
    /// <summary>The game asks before it gets here, so it has no words for this one.</summary>
    NoEnergy = 1012,
    PurseFull = 1020,
    /// <summary>The palace whose rewards are limited.</summary>
    PalaceOver = 1301,
    /// <summary>The offer has ended.</summary>
    EventOver = 1303,
    /// <summary>The player has had as many as there are for everybody, or others come first.</summary>
    SoldOut = 1306,
    NoSuchProduct = 1801,
    /// <summary>What the player saw is no longer so; the game fetches it again.</summary>
    OutOfDate = 1808,
    /// <summary>It would be a waste: the player has all of it that can be used.</summary>
    NotNeeded = 1810,
    /// <summary>Not again today.</summary>
    EnoughForToday = 2202,
    AlreadyInvited = 2203,
    ChallengesRest = 2606,
    /// <summary>Other challenges are open than the player saw.</summary>
    ChallengesChange = 2610,
    LadderOver = 3001,

    // What the platform calls them.
    ProviderUnknown = -514,
    /// <summary>Its owner has signed in again since.</summary>
    TokenPurged = -544,
    TokenInvalid = -545,
    TokenExpired = -546,
    GuestGone = -61956,
    OrderUnknown = -62305,

    // News about the file of all progress, for the player, whatever was asked.
    PlayedElsewhere = 2001,
    CopyTaken = 2002,
    ProgressLost = 2003,
    NotKept = 2004,
}
