using PB.Character;

namespace Zorpa.Backend;

/// <summary>Visitors whom the saucer brings.</summary>
internal static class Gacha
{
    public static PBGachaResponse Call(Player player, Ask ask) => player.CallVisitor(ask.Number("eventNo"), ask.Text("billingId"));

    /// <summary>How the player took the offer to call once more.</summary>
    public static NoResponse Note(Player player, Ask ask)
    {
        var answers = player.Account.OneMoreAnswers;
        var answer = ask.Number("brenixGachaType");
        answers[answer] = answers.GetValueOrDefault(answer) + 1;
        return new NoResponse();
    }
}
