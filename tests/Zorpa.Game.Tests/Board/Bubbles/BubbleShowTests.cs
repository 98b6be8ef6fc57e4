/*
 * Runs single components on one bubble of a small board and steps the host to see when their
 * effect shows. Sixty steps make a second.
 */
namespace Zorpa.Tests;

/// <summary>What kinds of bubbles can show at the moments of their life.</summary>
public sealed class BubbleShowTests : BoardTest
{
    private readonly Bubble _bubble;

    public BubbleShowTests()
    {
        Board("""
            a   b
              c
            """);
        _bubble = At(0, 0).Bubble!;
    }

    [Fact]
    public void Clips_follow_one_another_after_the_moments_own_delay()
    {
        var player = new MultipleAnimationPlayer { AnimInfos = [new() { animationName = "Shot" }, new() { animationName = "Drop", DelayTime = 0.5f }] };
        player.DoAction(_bubble, [0.2f]);
        // Shot starts after 0.2 seconds, or 12 steps, between steps 11 and 13. Drop adds its own
        // 0.5 and starts at step 42, between 41 and 43.
        Assert.Equal((false, true, false, true), (PlaysAfter(11, "Shot"), PlaysAfter(2, "Shot"), PlaysAfter(28, "Drop"), PlaysAfter(2, "Drop")));
    }

    [Fact]
    public void A_turn_ends_at_an_angle_that_counts_at_once()
    {
        _bubble.Turn = 3;
        new ViewRotationSetter().DoAction(_bubble, []);
        Assert.Equal(180, MathF.Abs(_bubble.AngleAtRest), 0.01f);
        new ViewRotator().DoAction(_bubble, []);
        var angle = _bubble.AngleAtRest;
        Host.Step(30);
        // Three turns of 60 degrees give 180, and the rotator moves on to 120. The angles may
        // differ by full circles, so only the remainder counts.
        Assert.Equal(0, MathF.IEEERemainder(_bubble.Transform.LocalAngle - angle, 360), 0.01f);
        Assert.Equal(120, _bubble.Transform.LocalAngle, 0.01f);
    }

    [Fact]
    public void Who_was_taken_off_the_board_can_come_back()
    {
        var revivor = new Revivor { ReviveLife = 2 };
        // A bubble still in its cell is left alone and keeps its one life.
        revivor.DoAction(_bubble, []);
        Assert.Equal(1, _bubble.Life);
        At(0, 0).PickBubbleIgnorePickable();
        revivor.DoAction(_bubble, []);
        Assert.Equal((_bubble, 2), (At(0, 0).Bubble, _bubble.Life));
    }

    private bool PlaysAfter(int steps, string clip)
    {
        Host.Step(steps);
        return _bubble.IsCurrentAnimationName(clip);
    }
}
