/*
 * Checks how StageManager.RequestMapRawData uses the map kept on the device. The request names the
 * hash of the kept copy, or a single space if there is none fit for use, and the callback gets a
 * map or null. Copy reads and replaces what is kept, so that a test can make it old or broken, and
 * Fetch returns the hash that was sent together with the outcome.
 */
using PB.Enum;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>The device keeps maps, and whoever waits for one always gets an answer.</summary>
public sealed class StageMapFetchTests : RealServerTest
{
    public StageMapFetchTests()
    {
        SignIn();
        StageManager.SetStageInfo(Stage);
    }

    private static PBGetStageResponse? Copy
    {
        get => Server.GetLocalRequest<PBGetStageResponse>(ServerAPI.STAGE_RAWDATA);
        // Saved under the name that GetLocalRequest reads, "Local" and the address; with another
        // name the getter would not see it.
        set => value!.Save($"Local{ServerAPI.STAGE_RAWDATA}");
    }

    [Fact]
    public void A_map_comes_once_and_again_when_it_has_changed()
    {
        Assert.Equal((" ", true), Fetch());
        var map = Copy!;
        Assert.Equal((map.Hash, true), Fetch());

        Copy = new PBGetStageResponse { Hash = "old", MapRawData = map.MapRawData };
        Assert.Equal(("old", true), Fetch());
        Assert.Equal(map, Copy);

        // The same number with another type is another stage, so the kept copy doesn't count for
        // it.
        StageManager.SetStageInfo(Stage, PBStageType.Extra);
        Assert.Null(Copy);
    }

    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("""{ "Templates": [] }""")]
    public void A_map_that_cannot_be_played_is_none(string broken)
    {
        Fetch();
        var map = Copy!;
        // The hash is right but the text is not. The copy is tested before its hash is sent, so a
        // space goes out and the whole map comes back.
        Copy = new PBGetStageResponse { Hash = map.Hash, MapRawData = broken };
        Assert.Equal((" ", true), Fetch());
        Assert.Equal(map, Copy);

        // Now the server's own map is broken: the caller gets null, and the good copy is not
        // overwritten.
        Backend.Answer = _ => new Answer(200, new PBGetStageResponse { Hash = "new", MapRawData = broken });
        Assert.Equal((map.Hash, false), Fetch());
        Assert.Equal(map, Copy);
    }

    [Theory]
    [InlineData(200)]
    [InlineData(400)]
    [InlineData(500)]
    [InlineData(0)]
    public void Whoever_waits_hears_that_none_comes(int status)
    {
        Backend.Answer = _ => status == 0 ? null : new Answer(status);
        Assert.Equal((" ", false), Fetch());
        Assert.False(LoadingManager.IsServerLoadingShow);
    }

    [Fact]
    public void Who_asks_for_a_map_that_is_under_way_gets_it_too()
    {
        // This one is dropped with the connection and never heard; the two after it are both
        // answered.
        StageManager.RequestMapRawData(_ => Hear("stopped"));
        Server.StopServerConnection();
        StageManager.RequestMapRawData(map => Hear($"first {map is not null}"));
        StageManager.RequestMapRawData(map => Hear($"second {map is not null}"));
        Wait();
        Assert.Equal(["first True", "second True"], Heard);
    }

    /// <summary>Which copy the server was told of, and whether there is a map then.</summary>
    private (string Hash, bool IsThere) Fetch()
    {
        // Earlier calls are forgotten, so that Calls[0] belongs to this fetch. Assert.Single also
        // proves that the callback came exactly once.
        Backend.Forget();
        var maps = new List<QuentaStage?>();
        StageManager.RequestMapRawData(maps.Add);
        Wait();
        return (Message.Create<PBGetStageRequest>(Backend.Calls[0].Body).Hash, Assert.Single(maps) is not null);
    }
}
