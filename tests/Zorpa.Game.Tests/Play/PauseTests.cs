using System.Numerics;

namespace Zorpa.Tests;

public sealed class PauseTests : StageScreenTest
{
    [Fact]
    public void A_pause_freezes_a_wave_until_the_player_goes_on()
    {
        Board("""
            v   v
              v
            o   o
              o
            o   o
              o
            o   o
            """);
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        var wave = Util.Run(Game.Cycle.DoPopArrange())!;
        Wait(0.2f);

        Press("Pause");
        var places = Places();
        Wait(3);
        Assert.Equal(places, Places());
        Assert.True(UIManager.IsActivated<InGamePause>() && wave.IsRunning);

        Press("Continue");
        Assert.True(Host.StepUntil(() => !wave.IsRunning, 5 * Clock.StepsPerSecond));
        Assert.NotEqual(places, Places());
        Assert.Equal((false, 1f), (UIManager.IsActivated<InGamePause>(), Host.Clock.Scale));
        Assert.Empty(Logged);
    }

    private static List<Vector3> Places() => Game.Grid.AllBubbles.ConvertAll(bubble => bubble.Transform.Position);
}
