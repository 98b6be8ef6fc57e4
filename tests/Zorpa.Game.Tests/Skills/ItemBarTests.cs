/*
 * Checks which items the bar offers at a stage, how a slot shows its number, and the way from an
 * empty slot to a purchase. RunOut empties the hammer's slot, Choose then opens the popup with the
 * offer that the backend gives, and Buy sends the purchase. Its answer sets coins and items, and
 * the hammer is taken in hand only if the player still waits for it.
 */
using PB.Common;
using PB.Enum;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>The bar below the board: what lies in it, and how the player gets more.</summary>
public sealed class ItemBarTests : ItemTest
{
    private const string Few = """
        a   b
          c
        d   e
        """;

    /// <summary>
    /// The backend answers with this very object, so a test that changes its price changes the next
    /// answer.
    /// </summary>
    private readonly PBIngameProductInfo _offer = new()
    {
        BillingId = "buy_item_in_hammer",
        ItemId = ItemIDs.INGAME_HAMMER,
        SellType = PBSellType.SellCoin,
        Price = 400,
    };

    [Theory]
    [InlineData(PBStageType.Main, 6, "")]
    [InlineData(PBStageType.Main, 7, "item_in_hammer")]
    [InlineData(PBStageType.Main, 23, "item_in_hammer item_in_change")]
    [InlineData(PBStageType.Main, 27, "item_in_hammer item_in_change item_in_hammer_big")]
    [InlineData(PBStageType.Extra, 1, "item_in_hammer item_in_change item_in_hammer_big")]
    public void Later_stages_offer_more(PBStageType type, int stage, string items)
    {
        StageManager.SetStageInfo(stage, type);
        StageManager.SelectedOutGameItems.Add("item_out_mix");
        UIManager.OnLoadInGame();
        var bar = UIManager.ShowUI<InGameItem>()!;
        Assert.Equal(items, string.Join(' ', bar.Object.FindAll<InGameItemSlot>().Select(slot => slot.GetItemId())).TrimEnd());
        // An item chosen before the stage is among the bar's items but not visible there. Taking
        // it over empties the selection, so that it doesn't come along a second time.
        Assert.Contains(bar.GetAllItems(), item => item.GetId() == "item_out_mix" && !item.Object.IsActive);
        Assert.Empty(StageManager.SelectedOutGameItems);
    }

    [Theory]
    [InlineData(0, "Empty", "0")]
    [InlineData(99, "Default", "99")]
    [InlineData(100, "Default", "99+")]
    public void A_slot_shows_how_many_there_are(int count, string state, string number)
    {
        Begin(Few);
        Player.Inventory.SetItem(ItemIDs.INGAME_HAMMER, count);
        // The inventory is changed behind the bar's back, so the bar has to be told to draw its
        // slots again.
        Bar.Invalidate();
        var slot = Slot(ItemIDs.INGAME_HAMMER).Object;
        Assert.Equal((state, number), (slot.Need<Animator>().State, slot.Find<Text>(withInactive: true)!.Value));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_bought_is_used_at_once_or_kept(bool isAwaited)
    {
        RunOut();
        Backend.Answer = call =>
        {
            if (call.Path != "/api/shop/purchase") return new Answer(200, _offer);
            // A shot fired while the purchase is under way ends the wait for the hammer, which is
            // then kept in the inventory.
            if (!isAwaited) Host.Post(() => Game.IngameItem.OnFire());
            return new Answer(200, new PBPurchaseResponse { FreeCoin = 100, UserItemList = { new PBUserItem { ItemId = _offer.ItemId, Amount = 1 } } });
        };
        Choose(_offer.ItemId);
        Click<HomeBuyItemPopup>("Buy");
        Wait(0.5f);
        // The hammer is counted as 1 in both cases, because holding it doesn't use it up. The 100
        // coins are those of the answer, and agree with 500 less 400.
        Assert.Equal(
            (false, false, 1, 100),
            (UIManager.IsActivated<HomeBuyItemPopup>(), UIManager.IsActivated<HomeTopBar>(), Player.Inventory.GetItem(_offer.ItemId), Player.Wallet.Coins));
        if (isAwaited) AssertHeld();
        else AssertNothingHeld();
    }

    [Fact]
    public void An_offer_that_changed_is_shown_anew()
    {
        RunOut();
        Backend.Answer = call => call.Path == "/api/shop/purchase"
            ? new Answer(206, new PBValidationResponse { ErrorCode = 1808 })
            : new Answer(200, _offer);
        Choose(_offer.ItemId);
        // The popup already shows 400 when the price changes. The purchase is refused, and after
        // OK the offer is asked for again, so that 500 appears.
        _offer.Price = 500;
        Click<HomeBuyItemPopup>("Buy");
        Wait(0.5f);
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        Wait(0.5f);
        Assert.Contains(UIManager.GetUI<HomeBuyItemPopup>()!.Object.FindAll<Text>(), text => text.Value == "500");
    }

    private void RunOut()
    {
        Begin(Few);
        Player.Wallet.SetCoin(500, 0);
        Player.Inventory.SetItem(_offer.ItemId, 0);
        Bar.Invalidate();
    }
}
