/*
 * Shows the gacha screen with invented events. Open writes them into EventManager.EventInfo and
 * only then shows the screen, because OnShow fetches its gachas from EventManager and builds the
 * pages at once.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Character;
using PB.Content;
using PB.Event;

namespace Zorpa;

public sealed partial class HomeGacha
{
    public static class Sample
    {
        /// <summary>Guests for a few days more, and everybody.</summary>
        public static HomeGacha Default() => Open(
            Gacha(4, "gacha/banner_4", TimeSpan.FromHours(125)), Gacha(1, "gacha/banner_friends"));

        /// <summary>
        /// With one gacha the dots and both arrows are hidden, and the scroll is off.
        /// </summary>
        public static HomeGacha Alone() => Open(Gacha(1, "gacha/banner_friends"));

        /// <summary>It ends in a moment, and there is no picture.</summary>
        public static HomeGacha Ending() => Open(Gacha(2, "", TimeSpan.FromSeconds(95)), Gacha(1, "gacha/banner_friends"));

        public static HomeGacha Open(params PBGachaEventMaster[] gachas)
        {
            SampleGame.Begin();
            // Every character gets a row, ordered by its place in the master data. All rows carry
            // number 4, which is the first gacha of Default.
            var weights = MasterData.GetAllCharacters().Select((visitor, place) => new PBGachaMaster
            {
                GachaNo = 4,
                CharId = visitor.Id,
                Order = place,
                Prob = visitor.Grade switch { 0 => 1025, 1 => 250, _ => 150 },
            });
            EventManager.EventInfo = new PBContentResponse
            {
                GachaEvent = new PBGachaEvent { Event = { gachas } },
                GachaContent = new PBGachaContent { GachaMaster = { weights } },
            };
            return SampleGame.Show<HomeGacha>();
        }

        /// <summary>
        /// Without a time left, EndDate stays null. Otherwise the game's time is only marked as
        /// UTC, not shifted, because Timestamp.FromDateTime throws for any other kind. The picture
        /// is given for the current language alone.
        /// </summary>
        private static PBGachaEventMaster Gacha(int number, string picture, TimeSpan? left = null) => new()
        {
            GachaNo = number,
            BillingId1 = "gacha_coin",
            BillingId2 = "gacha_ruby",
            PrefabName = "FX_Gacha_Friends",
            EventMaster = new PBEventMaster
            {
                EventNo = number,
                EndDate = left is { } time ? Timestamp.FromDateTime(DateTime.SpecifyKind(TimeManager.Now + time, DateTimeKind.Utc)) : null,
                EventImage = { new PBEventImage { Lang = Setting.Language, Img = picture } },
            },
        };
    }
}
