/*
 * Checks the motions of Move by stepping the host and comparing the thing's place with worked
 * values. A second has 60 steps, so a motion of 0.1 seconds takes 6. Some motions are started by
 * Move itself; others are returned as enumerators and go through Util.Run. Callbacks write into
 * one list, which shows whether and in which order they came.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa.Tests;

public sealed class MoveTests : GameTest
{
    private readonly SceneObject _thing;
    private readonly List<string> _called = [];

    public MoveTests() => _thing = new SceneObject("thing");

    private Transform Place => _thing.Transform;

    /// <summary>
    /// Each row holds a time in a motion of one second and the share of the way done by then.
    /// Easing gives 3t² - 2t³, which is 0.15625 at 0.25; the last two rows fit 1 + log10(t), which
    /// is 0 at 0.1 and 0.69897 at 0.5.
    /// </summary>
    public static TheoryData<Func<MoveInfo, IEnumerator>, float, float> Timings => new()
    {
        { Move.DoMoveLinear, 0.25f, 0.25f },
        { Move.DoMoveEaseInOut, 0.25f, 0.15625f },
        { Move.MoveLinearSquare, 0.5f, 0.25f },
        { Move.MoveLinearInverseSquare, 0.1f, 0 },
        { Move.MoveLinearInverseSquare, 0.5f, 0.69897f },
    };

    [Theory]
    [MemberData(nameof(Timings))]
    public void Each_motion_has_its_timing_and_calls_back_at_its_end(Func<MoveInfo, IEnumerator> move, float time, float way)
    {
        Place.Position = new Vector3(1, 0, 0);
        // The callback notes the place, so 11 proves that the thing had arrived before the call.
        Util.Run(move(new MoveInfo(_thing, new Vector3(11, 0, 0), 1, isLocalPos: true, () => _called.Add($"{Place.Position.X}"))));
        Host.Step((int)MathF.Round(time * 60));
        Assert.Equal(1 + way * 10, Place.Position.X, 3);
        // Brings the total to 59 steps, the last one before the end.
        Host.Step(59 - (int)MathF.Round(time * 60));
        Assert.Empty(_called);
        Host.Step();
        Assert.Equal(["11"], _called);
    }

    [Fact]
    public void A_thing_that_is_gone_ends_its_motion_silently()
    {
        Move.MoveLinear(new MoveInfo(_thing, Vector3.One, 0.5f, callback: () => _called.Add("moved")));
        Move.ScaleLinear(new ScaleInfo(_thing, Vector3.One, Vector3.One, 0.5f, () => _called.Add("scaled")));
        Move.Shake(0.5f, 1, _thing);
        Host.Step(5);
        // Gone after 5 of 30 steps, while all three motions are still under way.
        _thing.Destroy();
        Host.Step(60);
        Assert.Empty(_called);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Who_follows_arrives_where_the_other_is_by_then()
    {
        var target = new SceneObject("target").Transform;
        Util.Run(Move.MoveLinearToTransform(new MoveInfoForTransfrom(_thing, target, 0.5f, callback: () => _called.Add("there"))));
        for (var i = 0; i < 31; i++)
        {
            // The target moves before each step, so a motion to its first place would end at 0
            // instead of 31.
            target.Position += Vector3.UnitX;
            Host.Step();
        }
        Assert.Equal(["there"], _called);
        Assert.Equal(target.Position, Place.Position);
    }

    [Fact]
    public void Moves_of_a_list_follow_each_other_without_a_pause()
    {
        Move.MoveLinear([
            new MoveInfo(_thing, new Vector3(6, 0, 0), 0.1f, callback: () => _called.Add("first")),
            new MoveInfo(_thing, new Vector3(6, 6, 0), 0.1f, callback: () => _called.Add("second")),
        ]);
        Host.Step(9);
        Assert.Equal(["first"], _called);
        // Nine steps are six for the first move and three for half of the second; a pause of one
        // step would leave y at 2.
        Assert.True(Vector3.Distance(new Vector3(6, 3, 0), Place.Position) < 0.001f);
        Host.Step(3);
        Assert.Equal(["first", "second"], _called);
    }

    [Fact]
    public void A_curve_bows_downwards_and_who_is_called_at_its_end_may_put_the_thing_elsewhere()
    {
        Move.CurvedMove(new MoveInfo(_thing, new Vector3(2, 0, 0), 1, callback: () =>
        {
            _called.Add($"{Place.Position.X}");
            // The motion must not write the place after this call, or the thing would jump back to
            // 2.
            Place.Position = new Vector3(5, 5, 0);
        }), 4);
        Host.Step(30);
        Assert.True(Vector3.Distance(new Vector3(1, -0.5f, 0), Place.Position) < 0.01f);
        Host.Step(32);
        Assert.Equal(["2"], _called);
        Assert.Equal(new Vector3(5, 5, 0), Place.Position);
    }

    /// <summary>
    /// Time times 60 gives the steps, with halves going to the even number: 22.5 becomes 22 and 7.5
    /// becomes 8.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 30)]
    [InlineData(0.375f, 22)]
    [InlineData(0.125f, 8)]
    public void Shaking_stays_within_its_radius_and_leaves_other_motions_alone(float time, int steps)
    {
        Move.Shake(time, 0.2f, _thing);
        for (var i = 0; i < steps; i++)
        {
            // The first check comes before any step, so the shake must already have begun. It is
            // an offset on top of the other motion and must leave nothing behind.
            Assert.InRange(Vector3.Distance(Place.Position, new Vector3(i, 0, 0)), 0.0001f, 0.2001f);
            Place.Position += Vector3.UnitX;
            Host.Step();
        }
        Assert.Equal(steps, Place.Position.X, 3);
        Assert.Equal(0, Place.Position.Y, 3);
    }

    [Fact]
    public void A_delay_is_part_of_an_eased_turn_and_comes_before_a_linear_one()
    {
        var other = new SceneObject("other");
        var turn = new RotateInfo(_thing, new Vector3(0, 0, 100), Vector3.Zero, 1, 0.4f, isLocal: true);
        Move.RotateEaseInOut(turn);
        Move.RotateLinear(turn with { rotateObject = other });
        Host.Step(24);
        // After 0.4 of its second the eased turn has done 0.352 of 100 degrees, while the linear
        // one has only waited. After the full second the linear one has turned for 0.6 and stands
        // at 60.
        Assert.Equal(35.2f, Place.LocalEulerAngles.Z, 2);
        Assert.Equal(0, other.Transform.LocalAngle, 2);
        Host.Step(36);
        Assert.Equal(100, Place.LocalAngle, 2);
        Assert.Equal(60, other.Transform.LocalAngle, 2);
    }

    [Fact]
    public void A_punch_reaches_its_size_at_half_time_and_returns()
    {
        Util.Run(Move.ScalePunch(new ScaleInfo(_thing, new Vector3(3), Vector3.One, 1, () => _called.Add("back"))));
        Host.Step(30);
        Assert.Equal(3, Place.LocalScale.X, 3);
        Host.Step(30);
        Assert.Equal(Vector3.One, Place.LocalScale);
        Assert.Equal(["back"], _called);
    }

    [Fact]
    public void It_looks_where_it_is_told_and_turns_back()
    {
        Util.Run(Move.LookAt(_thing, new Vector3(0, -5, 0), 0.1f));
        // The thing's upper side faces the target at once, before any step; 180 and -180 are the
        // same turn, hence Abs.
        Assert.Equal(180, MathF.Abs(Place.LocalAngle), 2);
        Host.Step(6);
        Assert.Equal(0, Place.LocalAngle, 2);
        Util.Run(Move.LookAt(_thing, new Vector3(5, 0, 0), 0.1f));
        Assert.Equal(-90, Place.LocalAngle, 2);
    }
}
