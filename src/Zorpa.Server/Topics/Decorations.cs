using PB.Item;

namespace Zorpa.Backend;

/// <summary>What stands in the player's town.</summary>
internal static class Decorations
{
    public static PBUserDeco Place(Player player, Ask ask) => player.PlaceDeco(ask.Text("decoId"));

    /// <summary>It stands in its place at once. The game asks for that, too, but may not live to.</summary>
    public static PBBuyDecoResponse Buy(Player player, Ask ask) =>
        player.WithBalances(new PBBuyDecoResponse { UserDeco = player.BuyDeco(ask.Text("decoId")) });
}
