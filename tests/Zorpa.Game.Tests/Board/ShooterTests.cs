using System.Collections;
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Shots as a player makes them: a finger on a cell.</summary>
public sealed class ShooterTests : BoardTest
{
    public ShooterTests()
    {
        new SceneObject("Camera").Add<Camera>();
        Signs['m'] = new Unit { Bubbles = [new QuentaStage_Bubble { BubbleType = BubbleType.MiniBomb }] };
    }

    private static Shooter Shooter => Game.Shooter;

    [Fact]
    public void A_ball_begins_to_fly_in_the_step_after_the_tap_and_takes_the_place_of_what_it_hits()
    {
        Begin("""
            a   b   a
              c   d
            b   a   b
            """);
        var (ball, target) = (Hands, At(2, -1));
        var replaced = target.Bubble!;
        Tap(target);
        var before = ball.Transform.Position;
        Host.Step();
        Assert.NotEqual(before, ball.Transform.Position);

        Assert.True(Host.StepUntil(() => target.Bubble == ball, 15), "It lands within a quarter of a second.");
        Assert.Equal((true, false), (replaced.IsCollected, ball.IsCollected));
        Assert.Equal(19, Shooter.GetRemainTurn());
    }

    private static Bubble Hands => Shooter.CurrentBubbleHolder.Find<Bubble>()!;

    private void Begin(string drawing, int balls = 20)
    {
        Balance.BallCount = balls;
        var visitor = new SceneObject("Visitor").Add<CharacterBody>();
        new SceneObject("BallHolder", visitor.Object).Transform.LocalPosition = new Vector3(0, -4, 0);
        Shooter.SetShooter(visitor);
        Game.Cycle.AddActor(Shooter);
        Board(drawing);
        Util.Run(PlayTurns());
        Wait();
    }

    private static IEnumerator PlayTurns()
    {
        while (Game.Cycle.IsUnderPlay()) yield return Game.Cycle.DoTurnCycle();
    }

    private void Wait() => Assert.True(Host.StepUntil(() => Game.Cycle.CurrentCycleName == "WaitForFire" && Shooter.ShootBubbleId is not null), Game.Cycle.CurrentCycleName);

    private void Tap(Cell cell) => Host.Tap(Camera.Main!.WorldToScreen(cell.Transform.Position));
}
