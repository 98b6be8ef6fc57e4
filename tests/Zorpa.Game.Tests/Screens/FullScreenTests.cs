using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Screens that leave nothing of the town to see, in a window as wide as there are.</summary>
public sealed class FullScreenTests : GameTest
{
    [Theory]
    [InlineData("Home_Character")]
    [InlineData("Home_ChallengeList")]
    [InlineData("Home_EventGoStop")]
    [InlineData("Home_LimitedRewardEvent")]
    [InlineData("Home_Gacha")]
    [InlineData("Home_GachaAction")]
    public void Nothing_behind_them_can_be_touched(string name)
    {
        Host.Display.Resize(new Vector2(2700, 1136));
        SampleTown.Open(Host);
        var screen = Samples.Open(name);
        Host.Step(60);
        foreach (var x in (int[])[20, 500, 2200, 2680])
            foreach (var y in (int[])[300, 900])
                Assert.Equal(screen, Host.Tap(new Vector2(x, y))?.FindAbove<BaseUI>()?.Object);
    }
}
