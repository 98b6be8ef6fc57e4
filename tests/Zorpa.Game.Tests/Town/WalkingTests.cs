/*
 * Lets visitors walk in the opened town and checks their path from outside, by position, animation
 * and state. One test watches forty of them for a minute, step by step, against the shapes of
 * ground and obstacles. The others put one or two visitors at exact places with Place and then
 * give them a destination or a state. Place needs an open town, because it hands the body to the
 * manager of that town.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Visitors in the real town, with everything in it that can stand in their way.</summary>
public sealed class WalkingTests : TownTest
{
    /// <summary>In the first zone alone there isn't even room for so many.</summary>
    [Theory]
    [InlineData(14, 1)]
    [InlineData(45, 25)]
    public void Forty_visitors_stroll_through_the_town_and_into_nothing(int wonStages, int strollers)
    {
        WalkersShow.Open(Host, wonStages);
        var visitors = Home.Characters!.GetAllHomeCharacters();
        Assert.Equal(40, visitors.Count);
        // The shapes are taken once, before anybody walks, so the check counts on ground and
        // obstacles staying where they are for the whole minute.
        var obstacles = Host.Scenes.FindAll<PolyNavObstacle>().ConvertAll(one => (one.MapType, Form: one.ToPolygon()));
        var grounds = Host.Scenes.FindAll<PolyNavMovable>().ConvertAll(one => one.ToPolygon());
        var places = visitors.Select(PlaceOf).ToArray();
        var lengths = new float[visitors.Count];
        for (var step = 0; step < 60 * Clock.StepsPerSecond; step++)
        {
            Host.Step();
            for (var i = 0; i < visitors.Count; i++)
            {
                var (visitor, place) = (visitors[i], PlaceOf(visitors[i]));
                // The way of a single step. It is added up for the count of strollers at the end,
                // and its upper bound catches a visitor that jumps instead of walking.
                var way = Vector2.Distance(place, places[i]);
                (places[i], lengths[i]) = (place, lengths[i] + way);
                Assert.InRange(way, 0, 0.011f);
                // Compared with exactly 0: the smallest shift without the walking animation counts
                // as sliding.
                Assert.True(way == 0 || visitor.IsCurrentAnimationName("Walk"), $"{visitor} slides at {place}.");
                Assert.True(grounds.Exists(ground => ground.Contains(place)), $"{visitor} has left the ground at {place}.");
                // An obstacle counts for visitors of its own MapType; those on another map may
                // pass through its shape.
                var isInside = obstacles.Exists(one => one.MapType == visitor.MapType && one.Form.Contains(place));
                Assert.False(isInside, $"{visitor} walks through something at {place}.");
                // Who stands lower is drawn in front: Y = 1 gives 1960 and Y = -1 gives 2040. The
                // tolerance of 0.51 leaves room for rounding to a whole order.
                Assert.Equal(2000 - place.Y * 40, visitor.Object.Find<SortingGroup>()!.Order, 0.51f);
            }
        }
        // More than half a unit in a minute makes a stroller. With 14 won stages one of the forty
        // is enough, with 45 it takes 25.
        Assert.InRange(lengths.Count(length => length > 0.5f), strollers, 40);
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(0.7f, false)]
    [InlineData(0.9f, true)]
    [InlineData(-0.7f, true)]
    [InlineData(0.7f, true, "hidden")]
    [InlineData(0.7f, true, "on a screen")]
    public void Only_who_really_stands_close_ahead_is_in_the_way(float ahead, bool goes, string whereElse = "")
    {
        Open(45);
        PolyNav2D.Instance.GenerateMap();
        // The walker starts at the origin and wants to go down to Y = -0.5. An ahead of 0.7 puts
        // the other just behind that goal, at -0.7, and blocks it; 0.9 is far enough, and -0.7
        // puts the other at the walker's back.
        var (walker, other) = (Place("wenri_basic", Vector2.Zero), Place("pesko_basic", new Vector2(0, -ahead)));
        if (whereElse == "hidden") other.Object.IsActive = false;
        if (whereElse == "on a screen")
        {
            // The visitor leaves the town and its character appears as a figure of the screen,
            // which must not stand in anybody's way.
            other.Collect();
            CharacterManager.InstantiateCharacter("pesko_basic")!.InitUi();
        }
        walker.SetDestination(new Vector2(0, -0.5f));
        Assert.Equal(goes, walker.IsMoving);
    }

    /// <summary>One stands there, or comes the other way.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Visitors_go_around_each_other(bool isOtherWalking)
    {
        Open(45);
        // Both stand on one line, three units apart, and left's goal lies beyond right. If right
        // walks too, its goal lies beyond left, so they meet head on.
        var (left, right) = (Place("wenri_basic", new Vector2(-4, -0.2f)), Place("pesko_basic", new Vector2(-1, -0.2f)));
        left.SetDestination(new Vector2(1, -0.2f));
        if (isOtherWalking) right.SetDestination(new Vector2(-5, -0.2f));
        var nearest = 9f;
        // The condition does work of its own: at each check it moves both visitors with UpdateMove
        // and notes how close they have come.
        Assert.True(Host.StepUntil(() =>
        {
            left.UpdateMove();
            right.UpdateMove();
            nearest = MathF.Min(nearest, left.GetDistance(right));
            return !left.IsMoving && !right.IsMoving;
        }));
        Assert.Equal(1, PlaceOf(left).X, 0.15f);
        Assert.Equal(isOtherWalking ? -5 : -1, PlaceOf(right).X, 0.15f);
        // Below 0.4 they would walk through each other, above 0.8 the detour would be needlessly
        // wide.
        Assert.InRange(nearest, 0.4f, 0.8f);
    }

    [Fact]
    public void A_visitor_stands_and_strolls_in_turn_until_it_is_asked_for_something_else()
    {
        Open(45);
        PolyNav2D.Instance.GenerateMap();
        var visitor = Place("wenri_basic", Vector2.Zero);
        var fsm = visitor.Object.Need<MainFsm>();
        visitor.SetRandomPosition();
        var states = new List<string> { fsm.CurrentState };
        while (states.Count < 4)
        {
            // The last entry is the state seen before, so a state is noted once when it changes
            // and not at each step.
            Assert.True(Host.StepUntil(() => fsm.CurrentState != states[^1]));
            states.Add(fsm.CurrentState);
        }
        Assert.Equal(["Idle", "MoveToRandomPoint", "Idle", "MoveToRandomPoint"], states);
        Assert.False(fsm.CurrentFixedPosition());

        visitor.ChangeFsmState(FsmState.DRAG);
        Host.Step(20 * Clock.StepsPerSecond);
        Assert.Equal((FsmState.DRAG, true, false), (fsm.CurrentState, fsm.CurrentFixedPosition(), visitor.IsMoving));
        visitor.ChangeFsmState(FsmState.CLOSE_DECO);
        // CLOSE_DECO ends the standing still that DRAG began, and the visitor has four seconds to
        // get out of it.
        Assert.True(Host.StepUntil(() => !fsm.CurrentFixedPosition(), limit: 4 * Clock.StepsPerSecond));

        visitor.StopFsm();
        // Set while the machine is stopped, this state doesn't outlast the start: StartFsm begins
        // with IDLE.
        visitor.ChangeFsmState(FsmState.DRAG);
        visitor.StartFsm();
        Assert.Equal(FsmState.IDLE, fsm.CurrentState);
        Assert.Empty(Logged);
    }

    private static HomeCharacter Place(string id, Vector2 place)
    {
        var visitor = Home.Characters!.PlaceHomeCharacter(CharacterManager.InstantiateCharacter(id)!);
        // Set after the manager has taken the body in, so that this place is the one that holds.
        visitor.Transform.Position = new Vector3(place, 0);
        return visitor;
    }

    private static Vector2 PlaceOf(HomeCharacter visitor) => new(visitor.Transform.Position.X, visitor.Transform.Position.Y);
}
