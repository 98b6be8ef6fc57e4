/*
 * Passes on churros to a friend, or a request for them, by friendUid. The player is changed first
 * and counted afterwards, so Used already includes this call.
 */
using PB.Stage;

namespace Zorpa.Backend;

/// <summary>Churros that go to friends, and those that come from them.</summary>
internal static class Churros
{
    public static PBChurrosActionResponse Send(Player player, Ask ask)
    {
        player.SendChurros(ask.Text("friendUid"));
        return new PBChurrosActionResponse { Used = player.CountToday(friendship => friendship.Sent) };
    }

    public static PBChurrosActionResponse Request(Player player, Ask ask)
    {
        player.AskForChurros(ask.Text("friendUid"));
        return new PBChurrosActionResponse { Used = player.CountToday(friendship => friendship.Asked) };
    }
}
