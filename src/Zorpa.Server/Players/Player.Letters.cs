using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Letter;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>Some came since the player last looked.</summary>
    public bool HasNewLetters => Account.Letters.Any(letter => letter.LetterNo > Account.LastSeenLetter);

    /// <summary>Leaves a letter with an item in the letter box.</summary>
    /// <param name="from">The friend who wrote it, and may get churros in return. Without one it comes from the town.</param>
    /// <param name="age">How long ago it was written.</param>
    public void Send(PBLetterType type, string itemId, int count, Friend? from = null, TimeSpan age = default)
    {
        // Each ticket calls the saucer once, right out of its letter.
        for (; count > 1 && KindOf(itemId) == Ticket; count--) Send(type, itemId, 1, from, age);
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

    /// <summary>The letters as the game reads them: with the time that is left.</summary>
    public List<PBUserLetterBox> LookIntoLetterBox()
    {
        Account.LastSeenLetter = Account.LetterCount;
        return
        [
            .. Account.Letters.Select(letter => new PBUserLetterBox(letter)
            {
                RemainTime = new Timestamp { Seconds = (long)(letter.RemainTime.ToDateTimeOffset() - Time).TotalSeconds },
            }),
        ];
    }

    /// <summary>
    /// Takes a letter out, and tells which friend could get an answer, or who came with its ticket. The reply names no letter
    /// when there is none of that number any more.
    /// </summary>
    public PBLetterReceiveResponse ReceiveLetter(long number)
    {
        var reply = new PBLetterReceiveResponse();
        if (Account.Letters.FirstOrDefault(letter => letter.LetterNo == number) is not { } letter) return reply;
        var friend = Account.LetterFriends.GetValueOrDefault(number, "");
        // Whoever asks for churros has got some with this, and gives none.
        if (letter.LetterType == PBLetterType.Request) Treat(Friend.Get(friend));
        else if (KindOf(letter.ItemId) == Ticket) (reply.GachaCharId, reply.CharTutorialMission) = UseTicket();
        else Give(letter.ItemId, letter.ItemCount);
        Remove(letter);
        (reply.LetterNo, reply.SenderId) = (number, CanSend(friend) ? friend : "");
        return reply;
    }

    /// <summary>
    /// Takes out all that is counted in the wallet, and tells the numbers of those letters. The game adds up what it shows, so
    /// one that came since it asked for its list stays for the next time.
    /// </summary>
    public List<long> ReceiveGoods()
    {
        var numbers = Account.Letters
            .Where(letter => letter.LetterNo <= Account.LastSeenLetter && letter.LetterType != PBLetterType.Request
                && KindOf(letter.ItemId) is "COIN" or "RUBY" or "CHURROS" or "STAR")
            .Select(letter => letter.LetterNo).ToList();
        foreach (var number in numbers) ReceiveLetter(number);
        return numbers;
    }

    /// <summary>
    /// Throws away what friends wrote and has run out. Everything else begins anew then, as do letters from the time before they
    /// ran out: whoever starts once with a wrong clock must not lose what was earned or paid for.
    /// </summary>
    private void TidyLetterBox()
    {
        foreach (var letter in Account.Letters.ToArray())
        {
            var (end, latest) = (letter.RemainTime?.ToDateTimeOffset(), Time + LifeOf(letter.LetterType));
            if (end <= Time && IsFromFriend(letter.LetterType)) Remove(letter);
            else if (!(end > Time && end <= latest)) letter.RemainTime = Timestamp.FromDateTimeOffset(latest);
        }
    }

    private void Remove(PBUserLetterBox letter)
    {
        Account.Letters.Remove(letter);
        Account.LetterFriends.Remove(letter.LetterNo);
    }

    /// <summary>Churros are best while they are warm. What somebody earned or paid for waits for a year.</summary>
    private static TimeSpan LifeOf(PBLetterType type) => TimeSpan.FromDays(IsFromFriend(type) ? 7 : 365);

    private static bool IsFromFriend(PBLetterType type) => type is PBLetterType.Letter or PBLetterType.Present or PBLetterType.Request;
}
