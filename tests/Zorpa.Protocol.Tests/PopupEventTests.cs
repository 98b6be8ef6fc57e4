/*
 * Checks when a popup event may still be shown and what it links to and displays. IsValid takes
 * the numbers of events already received and the player's purchases; which of them counts depends
 * on the popup's type, its rewards and its SalesType. Sales and Purchases build a sales popup and
 * purchase records that share EventNo.
 */
using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa.Tests;

public class PopupEventTests
{
    private const int EventNo = 7;

    [Fact]
    public void A_reward_is_offered_until_it_is_taken()
    {
        var news = new PBPopupEventMaster { EventMaster = new PBEventMaster { EventNo = EventNo } };
        // Without a reward there is nothing to take, so a received number doesn't hide the popup.
        Assert.True(news.IsValid([EventNo], []));

        news.EventRewardItem.Add(new PBEventRewardItem { ItemId = "coin", ItemCount = 100 });
        Assert.True(news.IsValid([8], []));
        Assert.False(news.IsValid([8, EventNo], []));
    }

    [Fact]
    public void A_popup_of_a_kind_that_came_later_is_never_shown() =>
        Assert.False(new PBPopupEventMaster { PopupType = (PBPopupType)2 }.IsValid([], []));

    /// <summary>
    /// The first value is the expected next Seq, the rest are those bought, in any order. The popup
    /// is valid as long as one is left, and null means none.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2, 1)]
    [InlineData(3, 2, 1)]
    [InlineData(null, 1, 2, 3)]
    public void Products_in_a_row_are_bought_one_after_the_other(int? next, params int[] bought)
    {
        var popup = Sales(PBEventConditionType.Accumulation);
        popup.SalesPopupEventItem.Add([new() { Seq = 1 }, new() { Seq = 2 }, new() { Seq = 3 }]);
        var purchases = Purchases(bought);

        Assert.Equal(next, popup.NextProduct(purchases));
        Assert.Equal(next is not null, popup.IsValid([], purchases));
    }

    /// <summary>
    /// The limit is reached at 3 of 3, and 0 means no limit.
    /// </summary>
    [Theory]
    [InlineData(3, 2, true)]
    [InlineData(3, 3, false)]
    [InlineData(3, 4, false)]
    [InlineData(0, 99, true)]
    public void A_single_product_is_bought_up_to_its_limit(int limit, int count, bool isValid)
    {
        var popup = Sales(PBEventConditionType.Individual);
        popup.PurchaseLimit = limit;

        Assert.Equal(isValid, popup.IsValid([], Purchases([.. Enumerable.Repeat(1, count)])));
    }

    /// <summary>
    /// An in-game or event link comes from the KO content even for ja; a webview link is the
    /// language's own. LinkEventNo is read as a number, LinkIngame isn't, though it holds 12 too.
    /// </summary>
    [Theory]
    [InlineData(PBPopupLinkType.LinkIngame, "12", null)]
    [InlineData(PBPopupLinkType.LinkEventNo, "12", 12)]
    [InlineData(PBPopupLinkType.LinkWebview, "j", null)]
    public void Links_into_the_game_are_the_same_in_every_language(PBPopupLinkType type, string link, int? eventNo)
    {
        var popup = new PBPopupEventMaster { LinkType = type };
        popup.PopupEventContent.Add([new() { Lang = "JA", Link = "j" }, new() { Lang = "KO", Link = "12" }]);

        Assert.Equal((link, eventNo), (popup.Link("ja"), popup.LinkedEventNo()));
    }

    [Fact]
    public void A_product_has_a_picture_for_each_language()
    {
        var popup = new PBPopupEventMaster
        {
            SalesPopupEventContent =
            {
                new PBSalesPopupEventContent { Lang = "KO", Seq = 1, LargeImg = "k1" },
                new PBSalesPopupEventContent { Lang = "KO", Seq = 2, LargeImg = "k2" },
                new PBSalesPopupEventContent { Lang = "EN", Seq = 2, LargeImg = "e2" },
            },
        };

        Assert.Equal("k2", popup.ProductImageUrl(2, "ko"));
        Assert.Equal("e2", popup.ProductImageUrl(2, "en"));
        // A missing picture gives an empty text, not the picture of another language.
        Assert.Equal("", popup.ProductImageUrl(1, "en"));
    }

    private static PBPopupEventMaster Sales(PBEventConditionType type) => new()
    {
        PopupType = PBPopupType.PopupSales,
        SalesType = type,
        EventMaster = new PBEventMaster { EventNo = EventNo },
    };

    /// <summary>Purchases in the event, among others that don't count.</summary>
    private static List<PBUserSalesPopupEvent> Purchases(int[] bought) =>
    [
        new() { EventNo = EventNo + 1, Seq = 3 },
        .. bought.Select(seq => new PBUserSalesPopupEvent { EventNo = EventNo, Seq = seq }),
    ];
}
