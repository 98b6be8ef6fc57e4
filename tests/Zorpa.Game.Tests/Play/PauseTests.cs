using System.Collections;

namespace Zorpa.Tests;

public sealed class PauseTests : StageScreenTest
{
    [Fact]
    public void A_pause_freezes_a_wave_until_the_player_goes_on()
    {
        Board("""
            v   v
              v
            a   a
              b
            c   c
              d
            """);
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(0, 0).PickBubble()!], PopType.Matching3));
        var wave = Util.Run(Wave())!;
        Wait(0.3f);

        Press("Pause");
        var places = Places();
        Wait(3);
        Assert.Equal(places, Places());
        Assert.True(UIManager.IsActivated<InGamePause>() && wave.IsRunning);

        Press("Continue");
        Assert.True(Host.StepUntil(() => !wave.IsRunning, 5 * Clock.StepsPerSecond));
        Assert.NotEqual(places, Places());
        Assert.Equal((false, 1f), (UIManager.IsActivated<InGamePause>(), Host.Clock.Scale));
    }

    private static IEnumerator Wave()
    {
        yield return Game.Cycle.Do(Game.Cycle.Pop);
        yield return Game.Cycle.DoPopArrange();
    }

    private static List<System.Numerics.Vector3> Places() => Game.Grid.AllBubbles.ConvertAll(bubble => bubble.Transform.Position);
}
