/*
 * Makes one of the player's own characters the one used in the game; an id that isn't among
 * UserCharacters is refused and changes nothing.
 */
using PB.Common;

namespace Zorpa.Backend;

/// <summary>The visitors whom a player has.</summary>
internal static class Characters
{
    public static PBStringResponse Choose(Player player, Ask ask)
    {
        var id = ask.Text("charId");
        if (player.Home.UserCharacters.All(character => character.CharId != id))
            throw new Refusal(ErrorCode.OutOfDate, $"The player doesn't have {id}.");
        player.Home.IngameChId = id;
        return new PBStringResponse();
    }
}
