/*
 * Builds sales offers in memory and opens the popup on them. Offer turns a list of product ids
 * into event data, and Open records the first few as purchased before showing the result. The
 * number of ids decides the layout: one gives a single offer, more give a ladder.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Event;
using PB.Item;

namespace Zorpa;

public sealed partial class HomeSalesPopup
{
    public static class Sample
    {
        public static HomeSalesPopup Default() => Open(Offer(1, "sale_picnic"));

        /// <summary>
        /// Seq 1 is recorded as purchased. If EventManager then names Seq 2 as next, ShowLadder
        /// counts one product before it and opens at _step 1.
        /// </summary>
        public static HomeSalesPopup Ladder() => Open(Offer(1, "package_feast_1", "package_feast_2", "package_feast_3"), bought: 1);

        /// <summary>
        /// When no Seq matches the next one to buy, ShowLadder counts past all three and clamps 3
        /// to 2, the last page.
        /// </summary>
        public static HomeSalesPopup Sold() => Open(Offer(1, "package_feast_1", "package_feast_2", "package_feast_3"), bought: 3);

        public static HomeSalesPopup FromList() => Open(Offer(1, "package_feast_3"), fromList: true);

        /// <summary>One product can be bought three times, several one after the other.</summary>
        public static PBPopupEventMaster Offer(int eventNo, params string[] products)
        {
            SampleGame.Begin();
            var language = Setting.Language;
            var offer = new PBPopupEventMaster
            {
                EventMaster = new PBEventMaster
                {
                    EventNo = eventNo,
                    EndDate = Timestamp.FromDateTimeOffset(TimeManager.Now + new TimeSpan(2, 14, 30, 0)),
                },
                PopupType = PBPopupType.PopupSales,
                HomeIconType = PBHomeIconType.HomeIconTime,
                SalesType = products.Length > 1 ? PBEventConditionType.Accumulation : PBEventConditionType.Individual,
                PurchaseLimit = 3,
                PopupEventContent =
                {
                    new PBPopupEventContent
                    {
                        Lang = language,
                        SmallImg = products.Length > 1 ? "eventbanner/feast" : "eventbanner/picnic",
                        LargeImg = PictureOf(products[0]),
                    },
                },
            };
            // Seq counts from 1 but the array from 0, so Seq 2 is products[1]. Item and content
            // share the Seq.
            for (var seq = 1; seq <= products.Length; seq++)
            {
                offer.SalesPopupEventItem.Add(new PBSalesPopupEventItem { Seq = seq, BillingId = products[seq - 1] });
                offer.SalesPopupEventContent.Add(new PBSalesPopupEventContent { Lang = language, Seq = seq, LargeImg = PictureOf(products[seq - 1]) });
            }
            return offer;
        }

        private static string PictureOf(string product) => $"shop/sales/{product}";

        private static HomeSalesPopup Open(PBPopupEventMaster offer, int bought = 0, bool fromList = false)
        {
            // Has to precede SetData, which reads the purchases to choose the page and the button.
            EventManager.SetPurchasedSalesPopupEvents(offer.SalesPopupEventItem.Take(bought)
                .Select(item => new PBUserSalesPopupEvent { EventNo = offer.EventMaster.EventNo, Seq = item.Seq }));
            return SampleGame.Show<HomeSalesPopup>(popup => popup.SetData(offer, fromList));
        }
    }
}
