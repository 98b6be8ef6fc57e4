/*
 * Uses one of two hammers in a stage that is never finished, then signs in again to see that
 * exactly one is gone.
 */
using PB.Item;

namespace Zorpa.Tests;

public sealed class BrokenOffStageTests : WholeStageTest
{
    [Fact]
    public void What_was_used_in_it_is_gone_once()
    {
        // Bought before signing in, so that the inventory which comes with the sign-in holds both.
        Server.Request<PBPurchaseResponse>(ServerAPI.PURCHASE, new PBPurchaseRequest { ShopProductList = { "buy_item_in_hammer", "buy_item_in_hammer" } }, null);
        SignIn();
        Assert.Equal(2, Hammers);
        Choose();
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
        var hammer = UIManager.GetUI<InGameItem>()!.AddOutGameItem(ItemIDs.INGAME_HAMMER)!;
        hammer.OnGameStart();
        Util.Run(hammer.UseItem());
        Host.Step();
        Shot.Make();
        Assert.True(Host.StepUntil(() => Hammers == 1));

        // The second round shows that signing in again doesn't take the same hammer off twice.
        for (var i = 0; i < 2; i++)
        {
            SignIn();
            Assert.Equal(1, Hammers);
        }
    }

    private static long Hammers => AppDirector.Player!.Inventory.GetItem(ItemIDs.INGAME_HAMMER);
}
