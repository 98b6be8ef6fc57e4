/*
 * Checks which balances Balances.Of reads from a reply, and that each has the value of the right
 * fields. Read turns the result into a line of names such as "time coins" and compares each value,
 * except the letters, with the reply's own fields, found by name through the descriptor. One test
 * runs over all messages against the table Told, the other over cases where the request or missing
 * values decide.
 */
using Google.Protobuf;
using PB.Item;
using PB.Letter;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>A balance that a server leaves at 0 must never empty the player's purse.</summary>
public class BalancesTests
{
    /// <summary>What may be read of replies that have something in every field. All others tell nothing of this kind.</summary>
    private static readonly Dictionary<string, string> Told = new()
    {
        ["PB.Home.PBHomeResponse"] = "time coins rubies churros stars hearts letters",
        ["PB.UserContent.PBUserContentResponse"] = "time letters",
        ["PB.Stage.PBUserChurros"] = "time churros",
        ["PB.Stage.PBGameStartResponse"] = "time coins rubies churros",
        ["PB.Stage.PBGameEndResponse"] = "time",
        ["PB.Stage.PBExtraStageRewardResponse"] = "letters",
        ["PB.Item.PBPurchaseResponse"] = "coins rubies churros stars letters",
        ["PB.Item.PBESalesPopupEventPurchaseResponse"] = "coins rubies churros letters",
        ["PB.Item.PBBuyDecoResponse"] = "coins rubies stars",
        ["PB.Character.PBGachaResponse"] = "coins rubies letters",
        ["PB.Letter.PBLetterReceiveAllResponse"] = "churros",
        ["PB.Photo.PBPhotoSetReward"] = "churros",
        ["PB.Mission.PBMissionClearResponse"] = "hearts letters",
        ["PB.Event.PBUserAchievementEventReward"] = "letters",
        ["PB.Auth.PBMigrateResponse"] = "letters",
    };

    /// <summary>
    /// A message that is missing from Told must tell nothing, so a new reply that carries balances
    /// fails here until it is entered.
    /// </summary>
    [Theory]
    [MemberData(nameof(AllMessages.Names), MemberType = typeof(AllMessages))]
    public void Each_reply_tells_its_own_part(string name) =>
        Assert.Equal(Told.GetValueOrDefault(name, ""), Read(AllMessages.Filled(name)));

    [Fact]
    public void It_depends_on_what_was_asked_and_on_what_came()
    {
        var end = AllMessages.Filled("PB.Stage.PBGameEndResponse");
        // The same reply tells more or less depending on the request: churros and letters come
        // only with a stage that was won.
        Assert.Equal("time churros letters", Read(end, new PBGameEndRequest { Status = PBGameEndRequest.Won }));
        Assert.Equal("time", Read(end, new PBGameEndRequest { Status = PBGameEndRequest.GivenUp }));
        // After a payment in the store only the letters are read, though the reply has something
        // in its fields for coins, rubies and churros too.
        Assert.Equal("letters", Read(AllMessages.Filled("PB.Item.PBESalesPopupEventPurchaseResponse"), new PaidInStore()));
        Assert.Equal("churros", Read(new PBLetterReceiveResponse { LetterNo = 1, Churros = 2 }));
        Assert.Equal("", Read(new PBLetterReceiveResponse()));
        Assert.Equal("", Read(new PBLetterReceiveAllResponse()));
        // Coins and rubies are told for these kinds of reply even when nothing was set, here with
        // the value 0.
        Assert.Equal("coins rubies", Read(new PBGameStartResponse()));
        Assert.Equal("coins rubies churros stars", Read(new PBPurchaseResponse()));
    }

    /// <summary>The names of what is told, each with the numbers of the fields that bear its name.</summary>
    private static string Read(Message reply, Message? request = null)
    {
        var balances = Balances.Of(reply, request);
        var told = new List<string>();
        Check("time", balances.Time, "time_stamp");
        Check("coins", balances.Coins, "free_coin", "paid_coin");
        Check("rubies", balances.Rubies, "free_ruby", "paid_ruby");
        Check("churros", balances.Churros, "churros", "churros_regen_start");
        Check("stars", balances.Stars, "star");
        Check("hearts", balances.Hearts, "heart", "heart_level");
        if (balances.Letters is not null) told.Add("letters");
        return string.Join(' ', told);

        void Check(string name, object? value, params string[] fields)
        {
            // A balance that is not told is null, also when it is a value type, since an empty
            // nullable is boxed as null.
            if (value is null) return;
            told.Add(name);
            // Balances of several fields are tuples, which print as "(1, 2)", so the expected text
            // is put together in the same form and the order of the fields matters.
            Assert.Equal(fields.Length == 1 ? $"{Field(fields[0])}" : $"({string.Join(", ", fields.Select(Field))})", $"{value}");
        }

        // Some replies carry the churros in a nested user_churros message. It is searched only if
        // the reply itself has no such field, and then it has to be there.
        object? Field(string name) => Find(reply, name) ?? Find((IMessage)Find(reply, "user_churros")!, name);
    }

    private static object? Find(IMessage message, string field) =>
        message.Descriptor.FindFieldByName(field)?.Accessor.GetValue(message);
}
