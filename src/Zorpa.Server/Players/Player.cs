using Google.Protobuf.WellKnownTypes;
using PB.Home;

namespace Zorpa.Backend;

/// <summary>A player at the moment of a request: the account, and the rules for what it holds.</summary>
internal sealed partial class Player
{
    private readonly Tables _tables;

    public Player(string uid, Account account, Tables tables, DateTimeOffset now)
    {
        (Uid, Account, _tables, Time) = (uid, account, tables, now);
        Regenerate();
        TidyLetterBox();
        HearFromFriends();
        SettleEvents();
        LimitRest();
        WishAgain();
    }

    public string Uid { get; }
    public Account Account { get; }
    public PBHomeResponse Home => Account.Home;

    /// <summary>The server's clock, which the game sets its own by.</summary>
    public DateTimeOffset Time { get; }

    public Timestamp TimeStamp => Timestamp.FromDateTimeOffset(Time);
    private long Now => Time.ToUnixTimeMilliseconds();
}
