using PB.Common;
using PB.Letter;

namespace Zorpa.Backend;

/// <summary>What lies in the letter box, and taking it out.</summary>
internal static class Letters
{
    public static PBLetterBoxResponse List(Player player, Ask ask) => new() { UserLetterBoxList = { player.LookIntoLetterBox() } };

    public static PBSuccessResponse HasNew(Player player, Ask ask) => new() { Success = player.HasNewLetters };

    /// <summary>The reply names no letter when there is none of that number any more.</summary>
    public static PBLetterReceiveResponse Receive(Player player, Ask ask)
    {
        var letter = player.ReceiveLetter(ask.Number("number"));
        return player.WithBalances(new PBLetterReceiveResponse { LetterNo = letter?.Number ?? 0, SenderId = letter?.Friend ?? "" });
    }

    public static PBLetterReceiveAllResponse ReceiveAll(Player player, Ask ask)
    {
        var numbers = player.ReceiveGoods();
        return player.WithBalances(new PBLetterReceiveAllResponse { LetterNo = { numbers } });
    }
}
