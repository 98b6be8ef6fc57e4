using PB.Enum;
using PB.Event;

namespace Zorpa.Backend;

/// <summary>Offers for a limited time. They follow the calendar: when one ends, the next of its kind begins.</summary>
internal static class Sales
{
    /// <summary>Until this stage is won, players are left in peace: offers open only when somebody taps their icon.</summary>
    private const int LastQuietStage = 10;

    /// <summary>What is for sale now.</summary>
    public static IEnumerable<PBPopupEventMaster> For(Player player)
    {
        var feast = Sale(player, firstNo: 1_000_000, days: 7, "feast", "package_feast_1", "package_feast_2", "package_feast_3");
        feast.EventMaster.HomeIconName = "event_feast";
        yield return feast;
        var picnic = Sale(player, firstNo: 2_000_000, days: 3, "picnic", "sale_picnic");
        (picnic.SalesType, picnic.PurchaseLimit, picnic.DisplayOrder) = (PBEventConditionType.Individual, 3, 1);
        picnic.Placement = PBPopupEventPlacementType.None;
        yield return picnic;
    }

    /// <param name="name">That of its picture in the list of events.</param>
    private static PBPopupEventMaster Sale(Player player, int firstNo, int days, string name, params string[] products)
    {
        var day = player.Today.DayNumber;
        var first = player.Today.AddDays(-(day % days));
        var isQuiet = player.Home.MaxStageNo < LastQuietStage;
        var sale = new PBPopupEventMaster
        {
            EventMaster = Headers.Between(firstNo + day / days, first, first.AddDays(days)),
            PopupType = PBPopupType.PopupSales,
            PopupOnce = true,
            // It comes forward on its first day, unless there is something nicer to begin that with. From then on it waits at the side of the town.
            Placement = first == player.Today && !isQuiet && !player.IsGreeted
                ? PBPopupEventPlacementType.Home
                : PBPopupEventPlacementType.None,
            HomeIconType = PBHomeIconType.HomeIconTime,
            // The list of events opens by itself when there is something in it.
            BannerType = isQuiet ? PBBannerType.BannerLarge : PBBannerType.BannerSmallLarge,
            PopupEventContent =
            {
                Languages.All.Select(language => new PBPopupEventContent
                {
                    Lang = language,
                    SmallImg = $"eventbanner/{name}",
                    LargeImg = PictureOf(products[0]),
                }),
            },
        };
        for (var seq = 1; seq <= products.Length; seq++)
        {
            var product = products[seq - 1];
            sale.SalesPopupEventItem.Add(new PBSalesPopupEventItem { Seq = seq, BillingId = product });
            foreach (var language in Languages.All)
                sale.SalesPopupEventContent.Add(new PBSalesPopupEventContent { Lang = language, Seq = seq, LargeImg = PictureOf(product) });
        }
        return sale;
    }

    /// <summary>The game has one of each by its name.</summary>
    private static string PictureOf(string product) => $"shop/sales/{product}";
}
