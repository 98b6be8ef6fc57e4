/*
 * Opens the letter box on letters made here. Open numbers them, passes them to ShowLetters in the
 * same kind of reply that the server sends, and then lets the sample change the filled box. Letter
 * builds a single letter from its type, item, count and time left, with a sender where one is
 * given.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Letter;

namespace Zorpa;

public sealed partial class HomeMessageBox
{
    public static class Sample
    {
        /// <summary>
        /// In seconds, as RemainTime is filled: 7 * Day is 604,800.
        /// </summary>
        private const long Hour = 3600, Day = 24 * Hour;

        /// <summary>A letter of each look, one of them received.</summary>
        public static HomeMessageBox Default() => Open(box =>
        {
            // The data objects exist only after ShowLetters has made them, so the mark is set
            // afterwards and the scroll view is updated to show it. Index 2 is the present from
            // Juno, whose LetterNo is 3.
            box._letters[2].IsReceived = true;
            box._scrollComponent.UpdateScrollView(box._letters);
        },
            Letter(PBLetterType.PhotoSetReward, "ruby", 20, 7 * Day),
            Letter(PBLetterType.Request, "churros", 1, 5 * Day, "Captain Kiki", "friends/player_boat"),
            Letter(PBLetterType.Present, "churros", 1, 5 * Day, "Juno"),
            Letter(PBLetterType.MissionReward, "gacha_ticket", 1, 2 * Day),
            Letter(PBLetterType.ShopPurchase, "churros_time", 60, Day),
            Letter(PBLetterType.AttendanceEvent, "coin", 500, 3 * Hour + 600),
            Letter(PBLetterType.CashPurchase, "item_in_hammer", 3, 40));

        public static HomeMessageBox Empty() => Open(_ => { });

        /// <summary>What each kind of letter says, to be seen whole in a very tall picture.</summary>
        public static HomeMessageBox Kinds() => Open(
            _ => { },
            [.. System.Enum.GetValues<PBLetterType>().Select(type => Letter(type, "churros", 1, Day * 9, type == PBLetterType.Request ? "Juno" : ""))]);

        /// <summary>So many that only a few of them have a row of their own.</summary>
        public static HomeMessageBox Many() => Open(
            _ => { },
            [.. Enumerable.Range(1, 2000).Select(count => Letter(PBLetterType.StageGroupReward, "coin", count, Day * count))]);

        private static HomeMessageBox Open(Action<HomeMessageBox> fill, params PBUserLetterBox[] letters)
        {
            // Nobody is there to be asked for other letters.
            Server.Cookie = "";
            return SampleGame.Show<HomeMessageBox>(box =>
            {
                // Rows are found by LetterNo when a letter is received, so each letter needs a
                // number of its own, here from 1 upwards.
                for (var i = 0; i < letters.Length; i++) letters[i].LetterNo = i + 1;
                // ShowLetters returns without filling anything unless the box is active, so this
                // has to run on a box that is already shown.
                box.ShowLetters(new PBLetterBoxResponse { UserLetterBoxList = { letters } });
                fill(box);
            });
        }

        private static PBUserLetterBox Letter(PBLetterType type, string item, int count, long seconds, string sender = "", string picture = "") => new()
        {
            LetterType = type,
            ItemId = item,
            ItemCount = count,
            SenderName = sender,
            SenderProfileUrl = picture,
            RemainTime = new Timestamp { Seconds = seconds },
        };
    }
}
