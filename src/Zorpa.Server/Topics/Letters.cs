/*
 * Shows the letter box and takes things out of it, one letter by its number or all goods at once.
 * Either way the player receives first and the balances are added afterwards, so the reply has the
 * new ones.
 */
using PB.Common;
using PB.Letter;

namespace Zorpa.Backend;

/// <summary>What lies in the letter box, and taking it out.</summary>
internal static class Letters
{
    public static PBLetterBoxResponse List(Player player, Ask ask) => new() { UserLetterBoxList = { player.LookIntoLetterBox() } };

    public static PBSuccessResponse HasNew(Player player, Ask ask) => new() { Success = player.HasNewLetters };

    public static PBLetterReceiveResponse Receive(Player player, Ask ask) =>
        player.WithBalances(player.ReceiveLetter(ask.Number("number")));

    public static PBLetterReceiveAllResponse ReceiveAll(Player player, Ask ask)
    {
        var numbers = player.ReceiveGoods();
        return player.WithBalances(new PBLetterReceiveAllResponse { LetterNo = { numbers } });
    }
}
