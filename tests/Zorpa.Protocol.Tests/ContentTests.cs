/*
 * Checks how the client keeps the game's content up to date and what it reads from it.
 * PBContentRequest.For lists the hashes of the held sections, and Take brings a reply into the
 * held content and returns the types of the sections it replaced. The other tests cover lookups in
 * single sections: configuration, episodes, sales and the shop.
 */
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa.Tests;

public class ContentTests
{
    [Fact]
    public void A_request_tells_what_is_held()
    {
        var held = new PBContentResponse { TotalHash = "t", StageContent = new PBStageContent { Hash = "s" } };

        var request = PBContentRequest.For(held);

        Assert.Equal("t", request.TotalHash);
        // Sections that are not held are listed too, with an empty hash. Number 5 is not among
        // them.
        Assert.Equal([0, 1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15], request.ClientContent.Select(entry => (int)entry.Type));
        Assert.Equal("s", Assert.Single(request.ClientContent, entry => entry.Hash != "").Hash);
        Assert.Equal(PBContentType.StageMasterContent, request.ClientContent.Single(entry => entry.Hash != "").Type);
    }

    [Fact]
    public void Nothing_held_is_told_apart_from_content_that_was_dropped()
    {
        // With nothing held the request is only three bytes long, while an empty content still
        // lists its sections. The bytes are compared, as they are what the server sees.
        Assert.Equal("0A0120", Convert.ToHexString(PBContentRequest.For(null).ToByte()));
        Assert.StartsWith("12001202080112020802", Convert.ToHexString(PBContentRequest.For(new PBContentResponse()).ToByte()));
    }

    [Fact]
    public void Every_section_of_a_first_reply_is_taken()
    {
        var reply = (PBContentResponse)AllMessages.Filled("PB.Content.PBContentResponse");
        var held = new PBContentResponse();

        // Nothing is held at first, so each section counts as changed, and the types come back in
        // the order of their numbers.
        Assert.Equal(Enum.GetValues<PBContentType>(), held.Take(reply));
        Assert.Equal(reply, held);
    }

    [Fact]
    public void A_section_is_replaced_whole_by_one_with_another_hash()
    {
        var held = new PBContentResponse
        {
            TotalHash = "1",
            StageContent = new PBStageContent { Hash = "old", StageMaster = { new PBStageMaster { StageNo = 1 } } },
            ShopEvent = new PBShopEvent { Hash = "same" },
            GameConfig = new PBGameConfig { Hash = "kept" },
        };
        var reply = new PBContentResponse
        {
            TotalHash = "2",
            StageContent = new PBStageContent { Hash = "new" },
            ShopEvent = new PBShopEvent { Hash = "same", Event = { new PBShop { BillingId = "bought" } } },
        };

        // Only the stages have another hash. Their old row must go, which a plain protobuf merge
        // would keep. The shop has the same hash, so the event in the reply is ignored, and the
        // configuration is missing from the reply and stays.
        Assert.Equal([PBContentType.StageMasterContent], held.Take(reply));
        Assert.Empty(held.StageContent.StageMaster);
        Assert.Empty(held.ShopEvent.Event);
        Assert.Equal(("2", "kept"), (held.TotalHash, held.GameConfig.Hash));
    }

    [Fact]
    public void A_reply_with_the_held_hash_changes_nothing()
    {
        var held = new PBContentResponse { TotalHash = "1" };

        // The equal total hash decides alone: the new configuration in the reply is not even
        // looked at.
        Assert.Empty(held.Take(new PBContentResponse { TotalHash = "1", GameConfig = new PBGameConfig { Hash = "new" } }));
        Assert.Null(held.GameConfig);
    }

    [Fact]
    public void Configuration_answers_for_every_key()
    {
        var content = new PBContentResponse();
        // Without any configuration the answer is empty, but once there is one, an unknown key
        // gives "0". The first of two equal keys counts, and upper and lower case differ.
        Assert.Equal("", content.Config("MAX_STAGE_NO"));

        content.GameConfig = Config(("MAX_STAGE_NO", "90"), ("MAX_STAGE_NO", "120"));
        Assert.Equal("90", content.Config("MAX_STAGE_NO"));
        Assert.Equal("0", content.Config("max_stage_no"));
    }

    /// <summary>
    /// The Facebook switch is only read if there is an entry for the minutes, even an unusable one
    /// such as "soon" or "0". It is on for exactly "1", so "01" and a missing entry both mean off.
    /// </summary>
    [Theory]
    [InlineData("30", "1", 30, true)]
    [InlineData("5", "01", 5, false)]
    [InlineData("5", null, 5, false)]
    [InlineData("soon", "1", null, true)]
    [InlineData("0", "1", null, true)]
    [InlineData(null, "1", null, null)]
    public void Configuration_sets_churros_and_facebook_together(string? minutes, string? facebook, int? regen, bool? isOn)
    {
        var config = Config(("CHURROS_REGEN_MINUTE", minutes), ("FACEBOOK_ON_OFF", facebook));

        Assert.Equal(regen, config.ChurrosRegen()?.TotalMinutes);
        Assert.Equal(isOn, config.IsFacebookOn());
    }

    [Fact]
    public void An_episode_has_fifteen_stages()
    {
        var content = new PBStageContent();
        // The numbers run from -20 to 39. Episode 2 is 16 to 30, and episode 0 must stay empty
        // although there are stages numbered 0 and below.
        content.StageMaster.Add(Enumerable.Range(-20, 60).Select(no => new PBStageMaster { StageNo = no }));

        Assert.Equal(Enumerable.Range(1, 15), content.OfEpisode(1).Select(stage => stage.StageNo));
        Assert.Equal(Enumerable.Range(16, 15), content.OfEpisode(2).Select(stage => stage.StageNo));
        Assert.Empty(content.OfEpisode(0));
    }

    [Fact]
    public void The_last_sale_of_a_product_counts()
    {
        var sales = new PBItemSaleEvent
        {
            Event =
            {
                new PBItemSaleEventMaster { ItemSaleInfo = { Sale("a", "a1"), Sale("b", "b1") } },
                new PBItemSaleEventMaster { ItemSaleInfo = { Sale("a", "a2"), Sale("b", "") } },
            },
        };

        // Later events overwrite earlier ones, also with an empty id: b ends as "" and not as
        // "b1".
        Assert.Equal(new Dictionary<string, string> { ["a"] = "a2", ["b"] = "" }, sales.SaleIds());
    }

    [Fact]
    public void What_can_be_bought_once_leaves_the_shop()
    {
        var once = new PBShop { BillingId = "once", ShopEventType = PBShopEventType.ShopEventCoin, EventBadge = true };
        var more = new PBShop { BillingId = "more", PurchaseType = PBPurchaseType.Limited };
        var shop = new PBShopEvent { Event = { once, more } };
        Assert.True(shop.ShowsBadge(PBShopEventType.ShopEventCoin));
        Assert.False(shop.ShowsBadge(PBShopEventType.ShopEventRuby));

        // A clone is passed, so the product has to be found by what it contains and not by
        // reference. The limited one stays in the shop after it was bought.
        shop.OnBought(once.Clone());
        shop.OnBought(more);

        Assert.Equal([more], shop.Event);
    }

    /// <summary>
    /// A null value leaves its entry out altogether, as protobuf strings can't be set to null.
    /// </summary>
    private static PBGameConfig Config(params (string Key, string? Value)[] values) => new()
    {
        Entry = { values.Where(v => v.Value is not null).Select(v => new PBGameConfigEntry { Key = v.Key, Value = v.Value }) },
    };

    private static PBItemSaleInfo Sale(string id, string saleId) => new() { BillingId = id, EventBillingId = saleId };
}
