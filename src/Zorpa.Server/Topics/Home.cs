/*
 * Tells the game how its player stands, and keeps the setting for push messages. Info and Contents
 * bring the player up to date, clone the stored message and fill in what is kept elsewhere; the
 * clone keeps those additions out of the account.
 */
using PB.Auth;
using PB.Common;
using PB.Home;
using PB.Stage;
using PB.UserContent;

namespace Zorpa.Backend;

/// <summary>What the game holds of its player.</summary>
internal static class Home
{
    public static PBHomeResponse Info(Player player, Ask ask)
    {
        // These two run before the clone and the letter count, so that whatever they change is in
        // this reply.
        player.RestoreLandmarks();
        player.PostTickets();
        var home = player.Home.Clone();
        home.UserVictoryEvent = player.WinsInRow;
        home.UserLetterBoxCount = player.Account.Letters.Count;
        home.InviteEventCount = player.InviteEvent.InviteCount;
        home.TimeStamp = player.TimeStamp;
        return home;
    }

    public static PBUserContentResponse Contents(Player player, Ask ask)
    {
        player.RenewMissions();
        player.Attend();
        var contents = player.Account.Contents.Clone();
        // On the stored contents instead of the clone, the items would pile up with each call.
        contents.UserItems.Add(player.Home.UserItems);
        contents.IsReceivedLetter = player.Account.Letters.Count > 0;
        contents.TimeStamp = player.TimeStamp;
        return contents;
    }

    public static PBUserChurros Churros(Player player, Ask ask) => player.Churros();

    public static PBUserBalanceResponse Balance(Player player, Ask ask) => player.WithBalances(new PBUserBalanceResponse());

    /// <summary>Whether the messenger may tell the player something.</summary>
    public static PBSuccessResponse Push(Player player, Ask ask)
    {
        player.Home.Push = ask.Flag("enable");
        return new PBSuccessResponse { Success = true };
    }
}
