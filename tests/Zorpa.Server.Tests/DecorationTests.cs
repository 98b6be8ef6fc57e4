/*
 * Checks which decorations a player owns, which of them stand, and what buying or placing costs.
 * The first test asks a server; the others call Player directly and then read the account, where
 * owned decorations, their status and the stars are kept.
 */
using PB.Home;

namespace Zorpa.Backend.Tests;

public sealed class DecorationTests
{
    private static readonly Tables Tables = new(new ServerSettings().Content);

    private readonly Account _account = NewAccount.Create();

    /// <summary>
    /// Makes a new Player at each use, so whatever one call leaves for the next has to be in the
    /// account.
    /// </summary>
    private Player Player => new("1", _account, Tables, DateTimeOffset.UnixEpoch);
    private IEnumerable<string> Placed => _account.Home.UserDecos.Where(deco => deco.DecoStatus).Select(deco => deco.DecoId);

    [Fact]
    public async Task Every_zone_has_its_landmark_from_the_beginning()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await game.Ask<PBHomeResponse>("api/home/info");
        // The second request must find the same three landmarks, not add them again.
        var home = await game.Ask<PBHomeResponse>("api/home/info");
        Assert.Equal([("meadow_saucer", true), ("square_bakery", true), ("harbour_lighthouse", true)],
            home.UserDecos.Select(deco => (deco.DecoId, deco.DecoStatus)));
        // The landmark is owned and stands already, yet placing it is refused.
        Assert.Equal(ErrorCode.OutOfDate, (await game.Try("api/deco/setting/?decoId=meadow_saucer")).Code);
    }

    [Fact]
    public void A_new_decoration_takes_the_place_of_the_one_before_and_both_stay_the_players()
    {
        (_account.Home.MaxStageNo, _account.Home.Star) = (2, 3);
        foreach (var deco in (string[])["meadow_bench", "meadow_swing"])
        {
            Player.BuyDeco(deco);
            Assert.Equal([deco], Placed);
        }
        Player.PlaceDeco("meadow_bench");
        Assert.Equal(["meadow_bench"], Placed);
        Player.PlaceDeco("meadow_swing");
        Assert.Equal(["meadow_swing"], Placed);
        // Two purchases took the stars from 3 to 1; placing the two again afterwards cost nothing
        // and added no further entries.
        Assert.Equal((2, 1), (_account.Home.UserDecos.Count, _account.Home.Star));
    }

    [Theory]
    [InlineData("meadow_bench", ErrorCode.NotNeeded)]
    [InlineData("meadow_telescope", ErrorCode.OutOfDate)] // Its stage isn't won.
    [InlineData("meadow_fountain", ErrorCode.OutOfDate)] // Too dear.
    [InlineData("castle", ErrorCode.OutOfDate)]
    public void What_is_owned_closed_or_too_dear_is_not_sold_nor_placed_without_being_owned(string deco, object code)
    {
        (_account.Home.MaxStageNo, _account.Home.Star) = (6, 3);
        Player.BuyDeco("meadow_bench");
        // A copy from before the refusals, to show that a refused purchase or placing leaves the
        // account as it was.
        var before = _account.Clone();
        Assert.Equal(code, Assert.Throws<Refusal>(() => Player.BuyDeco(deco)).Code);
        // The bench is left out because it is owned, so placing it isn't refused for that reason.
        if (deco != "meadow_bench") Assert.Throws<Refusal>(() => Player.PlaceDeco(deco));
        Assert.Equal(before, _account);
    }
}
