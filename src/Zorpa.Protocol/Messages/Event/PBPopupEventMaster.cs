using PB.Enum;
using PB.Item;
using Zorpa;

namespace PB.Event;

public sealed partial class PBPopupEventMaster : Message, IHomeEvent
{
    /// <summary>Links into the game are the same for everybody and stand with one language only.</summary>
    private const string LinkLanguage = "KO";

    public bool IsReward() => EventRewardItem.Count > 0;

    public bool HasSmallBanner() => BannerType is PBBannerType.BannerSmallLarge or PBBannerType.BannerSmall;

    public bool HasLargeBanner() => BannerType is PBBannerType.BannerSmallLarge or PBBannerType.BannerLarge;

    public string SmallImageUrl(string language) => PopupEventContent.In(language)?.SmallImg ?? "";

    public string LargeImageUrl(string language) => PopupEventContent.In(language)?.LargeImg ?? "";

    /// <summary>The picture of a product by its place in the list, counted from 1.</summary>
    public string ProductImageUrl(int place, string language) =>
        SalesPopupEventContent.Where(content => content.Seq == place).In(language)?.LargeImg ?? "";

    public string Link(string language)
    {
        var staysInGame = LinkType is PBPopupLinkType.LinkIngame or PBPopupLinkType.LinkEventNo;
        return PopupEventContent.In(staysInGame ? LinkLanguage : language)?.Link ?? "";
    }

    /// <summary>The event whose screen the link opens, if it names one.</summary>
    public int? LinkedEventNo() =>
        LinkType == PBPopupLinkType.LinkEventNo && int.TryParse(Link(LinkLanguage), out var eventNo) ? eventNo : null;

    /// <summary>Whether the player still has something to see, to take or to buy here.</summary>
    /// <param name="rewarded">The events whose popup reward was taken since the game started.</param>
    /// <param name="purchases">Everything the player has bought in sales popups.</param>
    public bool IsValid(IEnumerable<int> rewarded, IEnumerable<PBUserSalesPopupEvent> purchases) => PopupType switch
    {
        PBPopupType.PopupNormal => !IsReward() || EventMaster is null || !rewarded.Contains(EventMaster.EventNo),
        PBPopupType.PopupSales => !IsSoldOut(purchases),
        _ => false,
    };

    public bool IsSoldOut(IEnumerable<PBUserSalesPopupEvent> purchases) => SalesType switch
    {
        PBEventConditionType.Accumulation => NextProduct(purchases) is null,
        PBEventConditionType.Individual => PurchaseLimit != 0 && Bought(purchases).Count() >= PurchaseLimit,
        _ => false,
    };

    /// <summary>The number of the product whose turn it is where one is bought after the other; none after the last.</summary>
    public int? NextProduct(IEnumerable<PBUserSalesPopupEvent> purchases)
    {
        if (SalesPopupEventItem.Count == 0) return null;
        var bought = Bought(purchases).Select(purchase => purchase.Seq).ToList();
        var next = bought.Count > 0 ? bought.Max() + 1 : SalesPopupEventItem.Min(item => item.Seq);
        return next <= SalesPopupEventItem[^1].Seq ? next : null;
    }

    private IEnumerable<PBUserSalesPopupEvent> Bought(IEnumerable<PBUserSalesPopupEvent> purchases) =>
        purchases.Where(purchase => purchase.EventNo == EventMaster?.EventNo);
}
