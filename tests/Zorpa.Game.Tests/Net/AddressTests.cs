/*
 * Checks that server addresses read as plain paths once extended or formatted, and when two of
 * them are equal.
 */
namespace Zorpa.Tests;

public sealed class AddressTests : GameTest
{
    [Fact]
    public void Only_the_same_address_is_equal_whatever_it_reads()
    {
        Assert.Equal("api/letterbox/receive/123", $"{ServerAPI.LETTERBOX_RECEIVE + 123}");
        Assert.Equal("api/letterbox/receive/a7", $"{ServerAPI.LETTERBOX_RECEIVE + "a7"}");
        Assert.Equal("api/event/achievement/reward/7/2", $"{ServerAPI.REWARD_ACHIEVEMENT(7, 2)}");
        Assert.Equal("api/stage/LIMIT/12", Stage(12, PB.Enum.PBStageType.Limit));
        Assert.Equal($"{ServerAPI.GAME_START}", $"{ServerAPI.GAME_START}");
        // Each read of GAME_START gives an address unlike the last, though the text is the same;
        // LOGIN stays equal to itself.
        Assert.NotEqual(ServerAPI.GAME_START, ServerAPI.GAME_START);
        Assert.Equal(ServerAPI.LOGIN, ServerAPI.LOGIN);
    }

    private static string Stage(int no, PB.Enum.PBStageType type)
    {
        // STAGE_RAWDATA is built from the stage set here, so this comes first.
        StageManager.SetStageInfo(no, type);
        return ServerAPI.STAGE_RAWDATA.ToString();
    }
}
