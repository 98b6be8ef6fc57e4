using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Letter;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>Leaves a letter with an item in the letter box.</summary>
    /// <param name="from">The friend who wrote it, and may get churros in return. Without one it comes from the town.</param>
    /// <param name="age">How long ago it was written.</param>
    public void Send(PBLetterType type, string itemId, int count, Friend? from = null, TimeSpan age = default)
    {
        var letter = new PBUserLetterBox
        {
            LetterNo = ++Account.LetterCount,
            LetterType = type,
            ItemId = itemId,
            ItemCount = count,
            SenderName = from?.Name ?? "",
            SenderProfileUrl = from?.Picture ?? "",
            RemainTime = Timestamp.FromDateTimeOffset(Time - age + LifeOf(type)),
        };
        Account.Letters.Add(letter);
        if (from is not null) Account.LetterFriends.Add(letter.LetterNo, from.Key);
    }

    /// <summary>Churros are best while they are warm. What somebody earned or paid for waits for a year.</summary>
    private static TimeSpan LifeOf(PBLetterType type) =>
        TimeSpan.FromDays(type is PBLetterType.Letter or PBLetterType.Present or PBLetterType.Request ? 7 : 365);
}
