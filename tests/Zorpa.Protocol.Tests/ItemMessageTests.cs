/*
 * Checks shop messages in two ways: their exact protobuf bytes, and the helpers that turn server
 * replies into what the shop shows or asks the store for. Wire forms run from a table, while the
 * other tests build messages by hand and pass lambdas as lookups for owned items, running times
 * and store ids.
 */
using PB.Content;
using PB.Enum;
using PB.Item;

namespace Zorpa.Tests;

public class ItemMessageTests
{
    /// <summary>
    /// A tag holds the field number and the wire type: 0x10 is field 2 as a varint. Star is field 8
    /// (0x40) in two replies and field 7 (0x38) in the third.
    /// </summary>
    public static TheoryData<Message, string> WireForms => new()
    {
        {
            new PBShop
            {
                BillingId = "abc", Purchasable = true, PurchaseType = PBPurchaseType.Limited, DisplayOrder = 3,
                EventBadge = true, ShopEventType = PBShopEventType.ShopEventCoin,
            },
            "0A0361626310011802200330013801"
        },
        { new PBEventPurchaseRequest { ShopEventNo = { 7 }, ShopEventType = PBShopEventType.ShopEventCoin }, "0A01071001" },
        // The replies to purchases number the same balances differently.
        { new PBPurchaseResponse { FreeRuby = 5, Star = 1 }, "10054001" },
        { new PBESalesPopupEventPurchaseResponse { PaidRuby = 5, Star = 1 }, "10054001" },
        { new PBBuyDecoResponse { PaidRuby = 5, Star = 1 }, "10053801" },
    };

    [Theory]
    [MemberData(nameof(WireForms))]
    public void Wire_form(Message message, string bytes) => Assert.Equal(bytes, Convert.ToHexString(message.ToByte()));

    /// <summary>
    /// A sale price needs both a running sale and a rate above 0, and a price of 0 is free even
    /// then.
    /// </summary>
    [Theory]
    [InlineData(30, 15, 50, true, 15, OfferForm.Sale)]
    [InlineData(30, 15, 50, false, 30, OfferForm.Normal)]
    [InlineData(30, 15, 0, true, 30, OfferForm.Normal)]
    [InlineData(0, 15, 50, true, 0, OfferForm.Free)]
    public void Price_of_an_offer(int price, int salePrice, int saleRate, bool saleRuns, int toPay, OfferForm form)
    {
        var offer = new PBIngameProductInfo { Price = price, SalePrice = salePrice, SaleRate = saleRate };

        Assert.Equal(toPay, offer.PriceToPay(saleRuns));
        Assert.Equal(form, offer.Form(saleRuns));
    }

    [Fact]
    public void Item_slots_hold_what_the_player_has_or_can_buy()
    {
        var reply = new PBOutgameProductResponse
        {
            OutgameProductInfo =
            {
                new PBOutgameProductInfo { ItemId = "sold", BillingId = "1", Order = 3 },
                new PBOutgameProductInfo { ItemId = "locked", Order = 2 },
                new PBOutgameProductInfo { ItemId = "running", Order = 4 },
                new PBOutgameProductInfo { ItemId = "owned", Order = 1 },
            },
        };

        // An offer gets a slot if it is owned, has a BillingId or its id with "_time" is running;
        // locked has none of these. Slots follow Order.
        var slots = reply.Slots(id => id == "owned" ? 1 : 0, id => id == "running_time");

        Assert.Equal(["owned", "sold", "running"], slots.Select(offer => offer.ItemId));
    }

    [Fact]
    public void The_store_is_asked_for_listed_rubies_in_order_and_for_sales()
    {
        var shop = new PBShopEvent
        {
            Event =
            {
                new PBShop { BillingId = "b", Purchasable = true, DisplayOrder = 2 },
                new PBShop { BillingId = "hidden" },
                new PBShop { BillingId = "coins", Purchasable = true, ShopEventType = PBShopEventType.ShopEventCoin },
                new PBShop { BillingId = "a", Purchasable = true, DisplayOrder = 1 },
            },
        };

        var asked = shop.ForStore(["sale", "unknown", "unsold"], id => id switch { "unknown" => null, "unsold" => "", _ => $"store.{id}" });

        // Unlisted and coin products are left out, the rest go by DisplayOrder, then come the
        // sales that have a store id.
        Assert.Equal(["store.a", "store.b", "store.sale"], asked);
        // Without a listed product even the sales aren't asked for.
        Assert.Empty(new PBShopEvent().ForStore(["sale"], id => id));
    }
}
