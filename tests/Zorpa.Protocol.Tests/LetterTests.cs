/*
 * Checks what the letter box shows and takes: a letter's text key and time left, the order of the
 * list, and which letters a receive-all reply covers.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Letter;

namespace Zorpa.Tests;

public class LetterTests
{
    /// <summary>
    /// An Admin letter shows its own key even when empty; the others here get one from their type,
    /// where CashPurchase is written ShopPurchase.
    /// </summary>
    [Theory]
    [InlineData(PBLetterType.Admin, "#own", "#own")]
    [InlineData(PBLetterType.Admin, "", "")]
    [InlineData(PBLetterType.CashPurchase, "", "#letter_ShopPurchase_reward")]
    [InlineData(PBLetterType.PopupEvent, "", "#letter_PopupEvent_reward")]
    [InlineData((PBLetterType)99, "", "#letter_99_reward")]
    public void Text_of_a_letter(PBLetterType type, string key, string text) =>
        Assert.Equal(text, new PBUserLetterBox { LetterType = type, MessageKey = key }.TextKey());

    /// <summary>
    /// The shown seconds are taken off: 3600 - 1 = 3599 gives 00:59. Hours run past 24, and the
    /// clock stops at 0.
    /// </summary>
    [Theory]
    [InlineData(36 * 3600, 0, 1, "36:00", false)]
    [InlineData(3600, 0, 0, "01:00", false)]
    [InlineData(3600, 1, 0, "00:59", false)]
    [InlineData(30, 30, 0, "00:00", true)]
    [InlineData(30, 90, 0, "00:00", true)]
    public void Time_left(int seconds, int shown, int days, string clock, bool expired)
    {
        var letter = Letter(1, seconds);

        Assert.Equal((days, clock, expired), (letter.DaysLeft(), letter.ClockLeft(shown), letter.HasExpired(shown)));
    }

    [Fact]
    public void Letters_with_most_time_left_come_first()
    {
        var reply = new PBLetterBoxResponse { UserLetterBoxList = { Letter(1, 30), Letter(2, 500), Letter(3, 30) } };

        // Equal times keep the reply's order.
        Assert.Equal([2, 1, 3], reply.Shown().Select(letter => letter.LetterNo));
    }

    [Fact]
    public void Receiving_all_takes_each_known_letter_once()
    {
        var request = new PBUserLetterBox { LetterNo = 1, LetterType = PBLetterType.Request };
        var coins = new PBUserLetterBox { LetterNo = 2, ItemId = "coin" };
        var unknown = new PBUserLetterBox { LetterNo = 3, ItemId = "?" };
        var reply = new PBLetterReceiveAllResponse { LetterNo = { 2, 9, 3, 1, 2 } };

        // The reply sets the order. Number 9 has no letter, 3 holds an item the lookup doesn't
        // know, and the second 2 is skipped; a Request needs no item.
        Assert.Equal([coins, request], reply.Received([request, coins, unknown], id => id == "coin"));
    }

    private static PBUserLetterBox Letter(long number, long seconds) =>
        new() { LetterNo = number, RemainTime = new Timestamp { Seconds = seconds } };
}
