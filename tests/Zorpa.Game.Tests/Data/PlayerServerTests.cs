/*
 * Covers the requests that a player's churros and leftover item uses send to the server. The
 * constructor signs in with a cookie and sets a new player; each test then scripts Backend.Answer,
 * acts, and calls Wait before it looks at the answer's effect. Uses left by an older game come
 * from a file that CountStorage.Init reads and RequestItemUse reports.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What a player's churros and items have to tell the server.</summary>
public sealed class PlayerServerTests : ServerTest
{
    private const string OldFile = "12345.save";

    public PlayerServerTests()
    {
        Server.Cookie = "somebody";
        AppDirector.Player = new Player();
    }

    private static Player Player => AppDirector.Player!;

    [Fact]
    public void The_countdown_asks_every_ten_minutes_whether_it_is_right()
    {
        var start = TimeManager.NowUnixTimeMilliSeconds;
        Player.Wallet.SetChurros(2, start);
        Backend.Answer = _ => new Answer(200, new PBUserChurros { Churros = 4, ChurrosRegenStart = start });
        Pass(TimeSpan.FromSeconds(234));
        // A churros takes 30 minutes: 1800 seconds minus 234 leave 1566, which is 26:06.
        Assert.Equal("26:06", Player.Wallet.RemainChurrosTime());
        Host.Step(Clock.StepsPerSecond - 1);
        Assert.Empty(Backend.Calls);

        // The time is read twice at the same moment, yet one request goes out; its answer of 4
        // then replaces the local 2.
        Assert.Equal(("26:05", "26:05"), (Player.Wallet.RemainChurrosTime(), Player.Wallet.RemainChurrosTime()));
        Wait();
        Assert.Equal(["/api/churros"], Backend.Paths);
        Assert.Equal(4, Player.Wallet.Churros);
    }

    /// <summary>
    /// The outcome is the same for both statuses: after an error the uses are not sent again, and
    /// the callback still comes.
    /// </summary>
    [Theory]
    [InlineData(200)]
    [InlineData(500)]
    public void Uses_that_an_older_game_left_behind_are_told_once(int status)
    {
        Write(
            (PBStageType.Main, "hammer", 5, 1), (PBStageType.Extra, "hammer", 3, 2), (PBStageType.Main, "bomb", 7, 1),
            (PBStageType.Extra, "bomb", 3, 1), (PBStageType.Gostop, "bomb", 1, 1));
        Player.Inventory.SetItem("hammer", 10);
        Player.Inventory.SetItem("bomb", 10);
        Backend.Answer = _ => new Answer(status);

        CountStorage.Init("12345");
        Assert.False(Host.Storage.Has(OldFile));
        CountStorage.RequestItemUse(() => Hear("done"));
        // The inventory falls before the server has answered. The bomb used in the Gostop stage is
        // deducted too, 10 - 1 - 1 - 1 = 7, though the requests below leave it out.
        Assert.Equal((7, 7), (Player.Inventory.GetItem("hammer"), Player.Inventory.GetItem("bomb")));
        Wait();
        // Each stage type gets its own request, Extra before Main, with the uses grouped by stage.
        Assert.Equal(["Extra 3: hammer 2, bomb 1", "Main 5: hammer 1; Main 7: bomb 1"], Backend.Calls.Select(call => string.Join("; ",
            Message.Create<PBGameItemUseRequest>(call.Body).StageUsedItems.Select(stage =>
                $"{stage.StageType} {stage.StageNo}: {string.Join(", ", stage.UsedItems.Select(use => $"{use.ItemId} {use.Amount}"))}"))));

        // With nothing to tell, the callback runs at once, without a request or a Wait.
        CountStorage.RequestItemUse(() => Hear("nothing left"));
        Assert.Equal(["done", "nothing left"], Heard);
        Assert.Equal(2, Backend.Calls.Count);
    }

    [Fact]
    public void A_damaged_file_of_an_older_game_is_kept_for_another_try()
    {
        // This is well-formed JSON but not the format that Write produces.
        Host.Storage.Write(OldFile, """[{ "Key": { "StageType": 0, "StageNum": 5 }, "Value": 1 }]"""u8);
        CountStorage.Init("12345");
        Assert.True(Host.Storage.Has(OldFile));
        Assert.Empty(CountStorage.GetItemUseInfosByStageType_Old(PBStageType.Main));
    }

    /// <summary>
    /// Has to serialize the same key and value pairs that CountStorage.Init expects in the old
    /// file.
    /// </summary>
    private void Write(params (PBStageType Type, string Item, int Stage, int Count)[] uses) => Host.Storage.Write(OldFile, uses
        .Select(use => KeyValuePair.Create(new CountStorage.ItemUseKey(use.Type, use.Item, use.Stage), use.Count)).ToArray()
        .SerializeToByteArray());
}
