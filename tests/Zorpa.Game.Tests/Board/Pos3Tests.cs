/*
 * Checks the arithmetic of places on a board of hexagons, without a scene or a game. A place has x
 * and y, and its z makes the sum zero. Board supplies places for the tests that must hold
 * everywhere, and Shapes pairs calls with the places they should list.
 */
namespace Zorpa.Tests;

public sealed class Pos3Tests
{
    /// <summary>
    /// A hexagon of radius 9: the limit on x + y keeps z within 9 as well, which leaves 271 of the
    /// 361 pairs.
    /// </summary>
    private static readonly Pos3[] Board =
        [.. from x in Enumerable.Range(-9, 19) from y in Enumerable.Range(-9, 19) where Math.Abs(x + y) <= 9 select new Pos3(x, y)];

    /// <summary>
    /// The order of the places is part of the expectation. Sizes of zero or below, and steps that
    /// don't lead to a direct neighbour, must give an empty list instead of failing.
    /// </summary>
    public static TheoryData<string, List<Pos3>> Shapes => new()
    {
        { "0,0 1,0 2,0 0,1 1,1 0,2", Pos3Shape.TriangleLeftLong(3) },
        { "0,0 -1,1 0,1", Pos3Shape.TriangleRightLong(2) },
        { "0,0 0,1 1,-1 1,0 2,-2 2,-1", Pos3Shape.RectRightUp(2, 3) },
        { "0,0 0,1 1,0 1,1", Pos3Shape.RectRightDown(2, 2) },
        { "0,0 0,1 1,0 2,-1", Pos3Shape.VariantRectRightUp(1, 3) },
        { "1,-1 0,-1 -1,0 -1,1 0,1 1,0", Pos3Shape.Circle(1) },
        { "0,0", Pos3Shape.Circle(0) },
        { "", [.. Pos3Shape.Circle(-1), .. Pos3Shape.TriangleLeftLong(0), .. Pos3Shape.RectRightUp(3, -1), .. Pos3Shape.RectRightUp(-1, 3)] },
        { "2,1 2,0 2,-1", Pos3Helper.UpLists(new Pos3(2, 1), 2, withThis: true) },
        { "1,2 0,3", Pos3Helper.LeftDownLists(new Pos3(2, 1), 2, withThis: false) },
        { "-1,1 0,1 1,0", Pos3Helper.OffsideList(Pos3.Up) },
        { "", [.. Pos3Helper.OffsideList(Pos3.Zero), .. Pos3Helper.OffsideList(new Pos3(2, -1))] },
    };

    [Fact]
    public void Every_cell_of_a_board_is_found_by_its_centre_and_has_its_own_key()
    {
        Assert.All(Board, place => Assert.Equal(place, Pos3Helper.ToPos3(place.ToVector3())));
        Assert.Equal(Board.Length, Board.Select(place => place.ToKey()).Distinct().Count());
        // The key is x, y and z written one after another without a separator: 1, -1 and 0 here,
        // 25, -27 and 2 below.
        Assert.Equal("1-10", new Pos3(1, -1).ToKey());
        Assert.Equal("25-272", new Pos3(25, -27).ToKey());
    }

    [Fact]
    public void A_circle_holds_every_place_at_its_distance() =>
        Assert.Equal(Board.Where(place => Pos3.Distance(place, Pos3.Up) == 4).ToHashSet(), [.. Pos3Shape.Circle(4).Select(step => Pos3.Up + step)]);

    [Fact]
    public void Asking_for_a_key_costs_no_memory()
    {
        // Asked once before measuring, so that the one-time cost of a first call isn't counted.
        _ = Board[0].ToKey();
        var before = GC.GetAllocatedBytesForCurrentThread();
        foreach (var place in Board) place.ToKey();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Shapes_list_their_places_in_order(string places, List<Pos3> shape) =>
        Assert.Equal(places, string.Join(' ', shape.Select(place => $"{place.x},{place.y}")));

    /// <summary>
    /// The lines lie 60 degrees apart and run both ways, so 0 and 180 are the same line. An angle
    /// of -19.9 still belongs to X, but 20 is already between two lines.
    /// </summary>
    [Theory]
    [InlineData(Pos3Direction.X, 0.0, 180.0, -19.9)]
    [InlineData(Pos3Direction.Y, 60.0, 240.0)]
    [InlineData(Pos3Direction.Z, 120.0, 300.0)]
    [InlineData(Pos3Direction.DontCare, 20.0, 30.0, 90.0, 150.0, 330.0, -30.0)]
    public void An_angle_points_along_a_line_or_between_two(Pos3Direction line, params double[] angles) =>
        Assert.All(angles, angle => Assert.Equal(line, Pos3Helper.ToPos3Axis((float)angle)));

    [Fact]
    public void Steps_have_names()
    {
        var here = new Pos3(3, -1);
        Assert.Equal(
            ["Up", "LeftUp", "LeftDown", "Down", "RightDown", "RightUp"],
            Pos3Helper.NeiborPos3List.Select(step => (here + step).ToDirectionString(here)));
        // A step of zero has no direction, so the text shows the place itself instead of a name.
        Assert.Equal("[x:3 y:-1 z:-2 ]", here.ToDirectionString(here));
    }
}
