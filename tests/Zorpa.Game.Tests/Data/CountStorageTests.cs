/*
 * Follows item uses from the moment they are counted in a stage until they are settled, comparing
 * CountStorage with the inventory at each step. Stages 12 and 13 each use two hammers and one
 * bomb; stage 12 is cleared first, then the rest, and the expected numbers depend on that order.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class CountStorageTests : PlayerTest
{
    private const string Hammer = "item_in_hammer", Bomb = "item_out_5bomb";

    [Fact]
    public void Uses_in_a_stage_are_counted_until_it_is_settled()
    {
        Player.AddItems(Hammer, 5);
        Player.AddItems(Bomb, 5);
        foreach (var stage in new[] { 12, 13 })
        {
            StageManager.SetStageInfo(stage);
            CountStorage.AddUseItemCount(Hammer, 1);
            CountStorage.AddUseItemCount(Bomb, 1);
            CountStorage.AddUseItemCount(Hammer, 1);
        }
        // The bomb left the inventory when the stage started.
        Assert.Equal((1, 5), (Player.Inventory.GetItem(Hammer), Player.Inventory.GetItem(Bomb)));
        // Four of the five hammers are used, so GetItem shows 1, yet IsItemUsable still accepts 5
        // before anything is settled.
        Assert.True(Player.Inventory.IsItemUsable(Hammer, 5));
        Assert.Equal([(Hammer, 2), (Bomb, 1)], CountStorage.GetStageUsedItems(PBStageType.Main, 12).Select(use => (use.ItemId, use.Amount)));

        CountStorage.ClearOnStage(12, PBStageType.Extra);
        CountStorage.ClearOnStage(12, PBStageType.Main);
        // Two hammer uses are settled and two still wait, so GetItem stays at 1.
        Assert.Equal((2, 1, false), (CountStorage.Get(Hammer), Player.Inventory.GetItem(Hammer), Player.Inventory.IsItemUsable(Hammer, 4)));
        Assert.Equal(5, Player.Inventory.GetItem(Bomb));

        CountStorage.Clear();
        Assert.Equal((0, 1, 4), (CountStorage.Get(Hammer), Player.Inventory.GetItem(Hammer), Player.Inventory.GetItem(Bomb)));
    }
}
