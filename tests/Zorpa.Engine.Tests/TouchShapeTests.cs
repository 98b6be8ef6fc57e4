/*
 * Checks the geometry of touch shapes and the notices about their overlaps. Shape builds each kind
 * at a known place beside its object, so expected answers can be worked out by hand; Scattered
 * throws such shapes about, and SharePoint judges them by trying points, independently of
 * Overlaps. Geometry is asked directly and needs no step, while overlap notices arrive during
 * Host.Step and are collected by Meeter.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class TouchShapeTests : TestHost
{
    /// <summary>Every shape reaches from 1 to 3 to the right of its object and half a unit up and down.</summary>
    [Theory]
    [InlineData("box", 2.9f, 0.4f, true)]
    [InlineData("box", 0.9f, 0, false)]
    [InlineData("capsule", 2.9f, 0, true)]
    [InlineData("capsule", 2.9f, 0.4f, false)]
    [InlineData("circle", 2.4f, 0, true)]
    [InlineData("circle", 2.4f, 0.4f, false)]
    [InlineData("area", 2.9f, 0.4f, true)]
    [InlineData("area", 2.9f, 0.6f, false)]
    [InlineData("arrow", 2.9f, 0, true)]
    [InlineData("arrow", 1.2f, 0, false)]
    [InlineData("arrow", 1.2f, 0.45f, true)]
    public void A_shape_covers_the_same_part_of_its_object_however_that_stands(string kind, float x, float y, bool isInside)
    {
        // The shifted parent makes sure that the whole chain of transforms counts, not just the
        // local one.
        var parent = new SceneObject("parent");
        parent.Transform.LocalPosition = new Vector3(3, -1, 7);
        var thing = new SceneObject(kind, parent);
        var shape = Shape(kind, thing);
        // Moved, turned, mirrored, stretched unevenly, and seen from behind: the same point in the
        // object's own space must give the same answer each time.
        Placement[] stands =
        [
            new(default, Quaternion.Identity, Vector3.One),
            new(new Vector3(1, 2, 3), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 2), Vector3.One),
            new(default, Quaternion.Identity, new Vector3(-1, 1, 1)),
            new(default, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -1), new Vector3(-3, 0.5f, 1)),
            new(default, Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI), Vector3.One),
        ];
        foreach (var stand in stands)
        {
            thing.Transform.LocalPosition = stand.Position;
            thing.Transform.LocalRotation = stand.Rotation;
            thing.Transform.LocalScale = stand.Scale;
            // The point is given in the object's space and moves along with it. For example, (2.9,
            // 0.4) is out of the capsule, whose round end has its centre at (2.5, 0) and a radius
            // of 0.5: the distance is about 0.57. For the arrow at x = 1.2 the dent is 0.4 high,
            // so 0.45 is inside and 0 is not.
            var point = thing.Transform.ToWorld(new Vector3(x, y, 0));
            Assert.Equal(isInside, shape.Contains(point));
            // Only one direction can be asked: bounds may be larger than the shape, so a point
            // outside the shape may still lie in them.
            if (isInside) Assert.True(shape.Bounds.Contains(new Vector2(point.X, point.Y)));
        }
    }

    [Fact]
    public void Shapes_overlap_exactly_where_they_share_a_point()
    {
        string[] kinds = ["box", "capsule", "circle", "arrow"];
        var (overlapping, apart) = (0, 0);
        for (var round = 0; round < 320; round++)
        {
            // The two indices run through all 16 pairs of kinds, 20 times each. Round 6, for
            // example, gives a circle and a capsule.
            var one = Scattered(kinds[round % 4]);
            var other = Scattered(kinds[round / 4 % 4]);
            var overlap = one.Overlaps(other);
            Assert.Equal(overlap, other.Overlaps(one));
            // A common grid point proves an overlap. Apartness is only claimed when points 0.1
            // away fail as well; pairs in between are left undecided, because the grid can miss a
            // narrow overlap.
            if (SharePoint(one, other, 0))
            {
                Assert.True(overlap, $"round {round}: {one} and {other} share a point");
                overlapping++;
            }
            else if (!SharePoint(one, other, 0.1f))
            {
                Assert.False(overlap, $"round {round}: {one} and {other} are apart");
                apart++;
            }
        }
        // Without this the test could pass although nearly every round was undecided or fell on
        // one side.
        Assert.True(overlapping > 50 && apart > 50);
    }

    [Fact]
    public void One_shape_may_lie_in_the_other_and_both_may_be_switched_off()
    {
        // Being inactive or disabled does not matter here, as the shapes themselves are asked and
        // not the host.
        var large = Shape("box", new SceneObject("large") { IsActive = false });
        var small = Shape("arrow", new SceneObject("small"));
        // The arrow shrinks to 2.1 to 2.3 across, wholly within the box from 1 to 3. No edges
        // cross, so comparing edges alone would find nothing.
        small.Transform.LocalScale = new Vector3(0.1f);
        small.Transform.LocalPosition = new Vector3(2, 0, 0);
        small.IsEnabled = false;
        Assert.True(large.Overlaps(small) && small.Overlaps(large) && large.Contains(small.Center));

        // A shape scaled to nothing covers no point, not even its object's own position.
        small.Transform.LocalScale = Vector3.Zero;
        Assert.False(large.Overlaps(small) || small.Contains(small.Transform.Position));
    }

    [Fact]
    public void The_beginning_of_an_overlap_is_told_once_to_those_who_ask()
    {
        var asking = new SceneObject("asking");
        var met = asking.Add<Meeter>().Met;
        Shape("box", asking);
        Shape("circle", asking);
        var still = Shape("circle", new SceneObject("still"));
        var moving = Shape("circle", new SceneObject("moving"));
        moving.Transform.LocalPosition = new Vector3(-9, 0, 0);
        Host.Step(3);
        // One notice for each of the asking object's two shapes, and no more over three steps. Its
        // own box and circle overlap too, but are not told of each other.
        Assert.Equal([still, still], met);

        met.Clear();
        // The circle's centre travels from -7 to 13, right through both shapes and out on the
        // other side.
        for (var i = 0; i < 40; i++)
        {
            moving.Transform.LocalPosition += new Vector3(0.5f, 0, 0);
            Host.Step();
        }
        Assert.Equal([moving, moving], met);

        // One step switched off ends the overlap, so switching on again counts as a new beginning.
        still.IsEnabled = false;
        Host.Step();
        still.IsEnabled = true;
        Host.Step();
        Assert.Equal([moving, moving, still, still], met);
    }

    [Fact]
    public void Nobody_meets_what_another_one_has_just_eaten()
    {
        var eaters = Enumerable.Range(0, 2).Select(_ => new SceneObject("eater").Add<Meeter>()).ToArray();
        foreach (var eater in eaters) Shape("circle", eater.Object);
        var crumb = Shape("box", new SceneObject("crumb"));
        // Both eaters overlap the crumb in the same step. Whoever is told first destroys it, and
        // the other must then hear nothing of it.
        foreach (var eater in eaters) eater.Eats = crumb;
        Host.Step();
        Assert.Single(eaters, eater => eater.Met.Contains(crumb));
    }

    [Fact]
    public void Rules_can_ask_for_all_shapes_at_a_place()
    {
        var near = Shape("circle", new SceneObject("near"));
        var far = Shape("box", new SceneObject("far"));
        // The box covers 1.4 to 3.4 and lies 5 deeper; depth does not keep it from being found.
        far.Transform.LocalPosition = new Vector3(0.4f, 0, 5);
        Shape("circle", new SceneObject("elsewhere")).Transform.LocalPosition = new Vector3(5, 0, 0);
        Shape("circle", new SceneObject("off")).IsEnabled = false;

        Assert.Equal([near, far], Host.Touches.ShapesAt(new Vector3(2, 0, 0)));
        // The shape that is asked about is not among its own results.
        Assert.Equal([far], Host.Touches.ShapesOn(near));
    }

    /// <summary>Each reaches from 1 to 3 on the right of its object; the arrow is a box with a dent in its left side.</summary>
    private static TouchShape Shape(string kind, SceneObject thing)
    {
        switch (kind)
        {
            case "box":
                var box = thing.Add<TouchBox>();
                (box.Offset, box.Size) = (new Vector2(2, 0), new Vector2(2, 1));
                return box;
            case "capsule":
                var capsule = thing.Add<TouchCapsule>();
                (capsule.Offset, capsule.Size) = (new Vector2(2, 0), new Vector2(2, 1));
                return capsule;
            case "circle":
                var circle = thing.Add<TouchCircle>();
                (circle.Offset, circle.Radius) = (new Vector2(2, 0), 0.5f);
                return circle;
            case "area":
                var area = thing.Add<Area>();
                (area.Pivot, area.SizeDelta) = (new Vector2(-0.5f, 0.5f), new Vector2(2, 1));
                return thing.Add<TouchArea>();
            default:
                var arrow = thing.Add<TouchPolygon>();
                arrow.Outline = Outline.Parse("1,0.5 3,0.5 3,-0.5 1,-0.5 2,0");
                return arrow;
        }
    }

    private TouchShape Scattered(string kind)
    {
        // The width factor may be negative or close to zero, so mirrored and very thin shapes
        // occur as well.
        var thing = new SceneObject(kind);
        thing.Transform.LocalPosition = new Vector3(Random(-1, 1), Random(-1, 1), 0);
        thing.Transform.LocalScale = new Vector3(Random(-1, 1), Random(0.5f, 1.5f), 1);
        thing.Transform.LocalAngle = Random(0, 360);
        return Shape(kind, thing);
    }

    /// <summary>
    /// With 0.5, 1.5 and a draw of 0.25 the result is 0.75.
    /// </summary>
    private float Random(float least, float most) => least + (most - least) * Host.Random.NextSingle();

    /// <summary>Tries a fine grid of points, each of which may be missed by so much.</summary>
    private static bool SharePoint(TouchShape one, TouchShape other, float miss)
    {
        // The bounds of the first shape are enough, since a shared point must lie in both.
        var (least, most) = (one.Bounds.Min, one.Bounds.Max);
        for (var x = least.X; x < most.X; x += 0.06f)
            for (var y = least.Y; y < most.Y; y += 0.06f)
            {
                var point = new Vector3(x, y, 0);
                if (!one.Contains(point)) continue;
                // Tries points around the grid point at the distance of the miss. With a miss of 0
                // they all fall on the grid point itself.
                for (var turn = 0f; turn < MathF.Tau; turn += MathF.Tau / 8)
                    if (other.Contains(point + new Vector3(MathF.Cos(turn), MathF.Sin(turn), 0) * miss)) return true;
            }
        return false;
    }

    private sealed class Meeter : Component, IOverlapped
    {
        public List<TouchShape> Met { get; } = [];

        public TouchShape? Eats { get; set; }

        public void OnOverlapped(TouchShape other)
        {
            Met.Add(other);
            // With Eats left null nothing is destroyed, and the meeting is only written down.
            if (other == Eats) other.Object.Destroy();
        }
    }
}
